-- Those who move in a way of their own.
m_OfficeCharacter = {
    { Type = "Unit", ID = 1011, WalkSpeed = 160, RunSpeed = 320, IgnoreObstacles = true },
}
