-- Recipes for better equipment: the core, what comes of it, and what is used up.
ITEM_EQUIP_UPGRADE = {}
