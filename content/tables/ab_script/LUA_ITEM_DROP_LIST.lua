-- Where items can be had that no other table knows of: what lies about in the sectors of dives. The client finds the rest by itself.
ItemDropList = {}

for _, item in ipairs { 1062, 1063, 1071, 1013, 1019, 1032, 1072 } do
    table.insert(ItemDropList, { ItemID = item, DropContent = "Dive", ID = 1 })
end
