import { HOUSES, houseAttributes } from './houses';
import { materialPicture, RAW_MATERIALS, RECIPES } from './recipes';
import { table } from './table';

/** A card makes what one of its attributes names first. */
function makers(material: string) {
  const made = new Set(
    houseAttributes
      .filter((one) => one.Type === '401' && one.ParameterA?.[0] === material)
      .map((one) => one.AttributeID),
  );
  return HOUSES.filter((house) => house.BaseAttributeID.some((id) => made.has(id))).map((house) => house.HouseID);
}

const rows = [...Object.keys(RAW_MATERIALS), ...Object.keys(RECIPES)].map((id, place) => {
  const raw = id in RAW_MATERIALS;
  return {
    MaterialID: id,
    Priority: place + 1,
    Type: raw ? '1' : '2',
    Quality: raw ? '1' : '2',
    TypeIconName: [raw ? 'Icon_MaterialType_01-2x' : 'Icon_MaterialType_02-2x'],
    IconName: [`Icon_Material_${materialPicture(id)}-2x`, `Icon_Material_${materialPicture(id)}-4x`],
    DPExchangeRate: raw ? 200 : 2000,
    SellStandardPrice: 100,
    SellPriceRange: [0.5, 1.5],
    RecycleStandardPrice: 100,
    RecyclePriceRange: [0.5, 1.5],
    ProductionHouseID: makers(id),
    Name: id,
    Desc: id,
  };
});

export const tables = [table('Material', 'MaterialID', rows)];
