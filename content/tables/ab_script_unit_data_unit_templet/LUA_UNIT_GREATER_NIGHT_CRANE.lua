-- Too great for one ship: whoever meets this one is told to keep out of the way.
ZVMUnitTemplet = {
    BASE_UNIT_STR_ID = "ZVM_UNIT_NIGHT_CRANE",
    m_dicZVMUnitState = { { m_StateName = "USN_SKILL1", m_listZVMEventText = { { m_Text = "SI_BATTLE_GREATER_BLOW" } } } },
}
