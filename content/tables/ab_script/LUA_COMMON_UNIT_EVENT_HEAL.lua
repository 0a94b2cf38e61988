-- Heals that buffs bring; those of units stand in their own files.
m_dicEventHeal = {}
