-- The themes by which lists of furniture are filtered. A piece names its group in GroupID.
THEME_GROUP_TEMPLET = {}

for id, name in ipairs({ "HARBOUR", "OFFICE", "PARLOUR", "ROOF" }) do
    THEME_GROUP_TEMPLET[id] =
        { ThemeGroupID = id, GroupNumber = id, GroupID = { name }, GroupStringKey = "SI_THEME_" .. name, GroupIconName = "THEME_" .. name }
end
