namespace Veltrane.LocalServer;

/// <summary>
/// The office of a made-up company. It follows from its seed, so that nothing is kept: a theme in each room, some pieces of which the
/// company has exchanged for others, and its own people.
/// </summary>
static class CompanyHouse
{
    const double Exchanged = 0.3;

    public static ZVMOfficeState Of(Company company)
    {
        var state = new ZVMOfficeState { commonProfile = People.Card(company) };
        var lastUid = company.Uid * PlayerStore.UidsOfAPlayer;
        var people = new Queue<ZVMUnitTempletBase>(company.Staff);
        foreach (var templet in RoomsOf(company))
        {
            var room = new ZVMOfficeRoom { id = templet.ID };
            if (RoomFurnisher.ThemesFor(room.id) is [_, ..] themes && company.Pick("theme", themes, room.id).OfficePreset is { } theme)
            {
                RoomFurnisher.Furnish(room, MakeOwn(theme, company, room.id), () => ++lastUid);
            }

            Comfort.Rate(room);
            for (var left = 2 + (int)((templet.UnitLimitCount - 1) * company.Draw("members", room.id)); left > 0; left--)
            {
                if (people.TryDequeue(out var unit))
                {
                    room.unitUids.Add(++lastUid);
                    state.units.Add(
                        new()
                        {
                            unitUid = lastUid,
                            unitId = unit.m_UnitID,
                            skinId = company.SkinOf(unit),
                        }
                    );
                }
            }

            state.rooms.Add(room);
        }

        state.openedSectionIds = [.. state.rooms.Select(static room => ZVMOfficeRoomTemplet.Find(room.id)!.SectionId).Distinct()];
        return state;
    }

    /// <summary>As many as a player of that level could have, and not all of them bought yet.</summary>
    static IEnumerable<ZVMOfficeRoomTemplet> RoomsOf(Company company)
    {
        List<ZVMOfficeRoomTemplet> rooms =
        [
            .. ZVMTempletContainer<ZVMOfficeRoomTemplet>
                .Values.Where(room => !room.IsFacility && Admits(room.SectionTemplet!, company) && Admits(room, company))
                .OrderBy(static room => room.ID),
        ];
        return rooms.Take(1 + (int)(rooms.Count * (company.Level + (30 * company.Draw("rooms"))) / 100));
    }

    static bool Admits(ZVMOfficeSpace space, Company company) =>
        space.UnlockReqType != STAGE_UNLOCK_REQ_TYPE.SURT_PLAYER_LEVEL || space.UnlockReqValue <= company.Level;

    static ZVMOfficePreset MakeOwn(ZVMOfficePreset theme, Company company, int roomId)
    {
        var own = theme.DeepCopy();
        own.floorInteriorId = Exchange(own.floorInteriorId, 1);
        own.wallInteriorId = Exchange(own.wallInteriorId, 2);
        own.backgroundId = Exchange(own.backgroundId, 3);
        var wall = own.furnitures.Max(static piece => piece.positionY);
        foreach (var (place, piece) in own.furnitures.Index())
        {
            // What stands in the middle stays, or a clock would rise from the card table.
            if (piece.planeType != OfficePlaneType.Floor || piece.positionY == wall || HasUse(piece.itemId))
            {
                piece.itemId = Exchange(piece.itemId, 10 + place);
            }
        }

        return own;

        // Exchanges some pieces for others that fit into the same place, and seats only for seats.
        int Exchange(int itemId, int place)
        {
            var number = (1000 * roomId) + place;
            if (company.Draw("exchanged", number) >= Exchanged || ZVMOfficeInteriorTemplet.Find(itemId) is not { } old)
            {
                return itemId;
            }

            List<ZVMOfficeInteriorTemplet> others =
            [
                .. ZVMTempletContainer<ZVMOfficeInteriorTemplet>.Values.Where(one =>
                    (one.Target, one.InteriorCategory, one.CellX, one.CellY, one.InteractionGroupID)
                    == (old.Target, old.InteriorCategory, old.CellX, old.CellY, old.InteractionGroupID)
                ),
            ];
            return company.Pick("instead", others, number).Id;
        }
    }

    static bool HasUse(int itemId) => ZVMOfficeInteriorTemplet.Find(itemId)?.HasInteraction == true;
}
