-- Pieces that exchange for a unit. The item of a piece has the unit's id plus 10000.
local function pieces(unitID, first, later)
    return { m_PieceID = 10000 + unitID, m_PieceGetUnitID = unitID, m_PieceReq_First = first, m_PieceReq = later }
end

PIECE_TEMPLET = {
    pieces(1003, 20, 10),
    pieces(1004, 50, 30),
    pieces(1010, 50, 30),
    pieces(1006, 120, 80),
}
