/*
 * Keeps the player's office presets and furnishes rooms from them or from themes. Add, Register,
 * Reset and Rename work on the stored presets, while Apply and ApplyTheme both end in Furnish,
 * which changes the room and the storeroom. Furnish first clears the room, then settles the
 * finishes, and lets RoomFurnisher place the pieces, paying for each through the local Take.
 * Presets are reached through At, which refuses an index that has none.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Furnished rooms that players keep, and themes. To load one takes the pieces that there are, those of the room included.</summary>
sealed class OfficePresets : Feature
{
    public OfficePresets(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_OFFICE_PRESET_ADD_REQ>(Add);
        Change<ZVMPacket_OFFICE_PRESET_REGISTER_REQ>(Register);
        Change<ZVMPacket_OFFICE_PRESET_RESET_REQ>(Reset);
        Change<ZVMPacket_OFFICE_PRESET_CHANGE_NAME_REQ>(Rename);
        Change<ZVMPacket_OFFICE_PRESET_APPLY_REQ>(Apply);
        Change<ZVMPacket_OFFICE_PRESET_APPLY_THEMA_REQ>(ApplyTheme);
    }

    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply) =>
        player.User.OfficeData.SetPresetCount(ZVMCommonConst.Office.PresetConst.BaseCount);

    /// <summary>The veteran keeps two rooms, the hoarder as many as there is place for.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        // The rookie gets no presets here.
        if (sample == SamplePlayer.Rookie)
        {
            return;
        }

        var (office, consts) = (player.User.OfficeData, ZVMCommonConst.Office.PresetConst);
        var themes = ZVMTempletContainer<ZVMOfficeThemePresetTemplet>.Values.Select(static theme => theme.OfficePreset!).ToList();
        var kept = sample == SamplePlayer.Hoarder ? consts.MaxCount : 2;
        // The count never falls below the base, even where fewer presets are filled.
        office.SetPresetCount(Math.Max(kept, consts.BaseCount));
        // With fewer themes than presets the themes repeat: of three themes, preset 4 gets number
        // 1. Without any theme the presets stay unfilled.
        for (var i = 0; i < kept && themes.Count > 0; i++)
        {
            // Id and name are written into it below, so it has to be a copy; otherwise the theme
            // in the table would change for everybody.
            var preset = themes[i % themes.Count].DeepCopy();
            (preset.presetId, preset.name) = (i, i == 0 ? "No. 7" : null);
            office.SetPreset(preset);
        }
    }

    static ZVMOfficePreset At(Player player, int id) =>
        player.User.OfficeData.GetPreset(id) ?? throw new RefusedException(NEC_FAIL_OFFICE_PRESET_INVALID_INDEX);

    static ZVMPacket_OFFICE_PRESET_ADD_ACK Add(Player player, ZVMPacket_OFFICE_PRESET_ADD_REQ request)
    {
        var (office, consts, added) = (player.User.OfficeData, ZVMCommonConst.Office.PresetConst, request.addPresetCount);
        // The request is compared with the room that is left instead of being added to the count,
        // so a huge number cannot overflow. With 8 presets of at most 10, 2 may be added but not
        // 3.
        RefusedException.Unless(added > 0 && added <= consts.MaxCount - office.GetPresetCount(), NEC_FAIL_OFFICE_PRESET_INVALID_ADD_COUNT);
        // The cast comes before the multiplication, so the price is worked out in 64 bits.
        var left = player.Pay((consts.ExpandCostItem!.Key, (long)consts.ExpandCostValue * added));
        office.SetPresetCount(office.GetPresetCount() + added);
        return new() { totalPresetCount = office.GetPresetCount(), costItemDatas = left };
    }

    static ZVMPacket_OFFICE_PRESET_REGISTER_ACK Register(Player player, ZVMPacket_OFFICE_PRESET_REGISTER_REQ request)
    {
        // The old preset is needed for its id and name, which the new one takes over; only the
        // furnishing is replaced.
        var (room, old) = (Offices.RoomOf(player, request.roomId), At(player, request.presetId));
        RefusedException.Unless(!ZVCOfficeManager.IsEmpryRoom(room), NEC_FAIL_OFFICE_PRESET_DATA);
        var preset = new ZVCOfficeRoomData(room).MakePresetFromRoom();
        (preset.presetId, preset.name) = (old.presetId, old.name);
        player.User.OfficeData.SetPreset(preset);
        return new() { preset = preset };
    }

    static ZVMPacket_OFFICE_PRESET_RESET_ACK Reset(Player player, ZVMPacket_OFFICE_PRESET_RESET_REQ request)
    {
        var old = At(player, request.presetId);
        // A fresh preset takes the place of the old one, so finishes and pieces are gone while
        // index and name stay.
        player.User.OfficeData.SetPreset(new() { presetId = old.presetId, name = old.name });
        return new() { presetId = old.presetId };
    }

    static ZVMPacket_OFFICE_PRESET_CHANGE_NAME_ACK Rename(Player player, ZVMPacket_OFFICE_PRESET_CHANGE_NAME_REQ request)
    {
        var preset = At(player, request.presetId);
        // CheckedName throws before anything is assigned, so a refused name leaves the old one in
        // place.
        preset.name = Offices.CheckedName(
            request.newPresetName,
            ZVMCommonConst.Office.PresetConst.MaxNameLength,
            NEC_FAIL_OFFICE_PRESET_INVALID_NAME
        );
        return new() { presetId = preset.presetId, newPresetName = preset.name };
    }

    static ZVMPacket_OFFICE_PRESET_APPLY_ACK Apply(Player player, ZVMPacket_OFFICE_PRESET_APPLY_REQ request)
    {
        var (room, preset) = (Offices.RoomOf(player, request.roomId), At(player, request.presetId));
        RefusedException.Unless(!ZVCOfficeManager.IsEmpryPreset(preset), NEC_FAIL_OFFICE_PRESET_DATA);
        // The values are worked out in the order in which they are written. Furnish has to stay
        // ahead of Comfort.Rate, which would otherwise rate the room as it was before.
        return new()
        {
            presetId = preset.presetId,
            changedInteriors = Furnish(player, room, preset),
            room = room,
            updatedUnits = Comfort.Rate(player, room),
        };
    }

    static ZVMPacket_OFFICE_PRESET_APPLY_THEMA_ACK ApplyTheme(Player player, ZVMPacket_OFFICE_PRESET_APPLY_THEMA_REQ request)
    {
        var room = Offices.RoomOf(player, request.roomId);
        // An unknown theme, one that is not enabled by its tag and one without a preset are all
        // refused alike.
        var theme = ZVMOfficeThemePresetTemplet.Find(request.themaIndex) is { EnableByTag: true, OfficePreset: { } preset }
            ? preset
            : throw new RefusedException(NEC_FAIL_OFFICE_PRESET_THEME_TEMPLET);
        return new()
        {
            themaIndex = request.themaIndex,
            changedInteriors = Furnish(player, room, theme),
            room = room,
            updatedUnits = Comfort.Rate(player, room),
        };
    }

    /// <summary>A finish that the player does not own stays as the room has it; one that the preset leaves open becomes open.</summary>
    /// <returns>What has changed in the storeroom.</returns>
    static List<ZVMInteriorData> Furnish(Player player, ZVMOfficeRoom room, ZVMOfficePreset preset)
    {
        var office = player.User.OfficeData;
        // Clearing comes first, so that the pieces of this room are free again when the preset
        // asks for them. The list then also gathers what Take uses, since both change the stock.
        var changed = OfficeFurnishing.Clear(player, room);
        // The finishes are overwritten below, and the preset passed in is the player's stored one
        // or the theme's own.
        var wanted = preset.DeepCopy();
        wanted.floorInteriorId = Finish(preset.floorInteriorId, room.floorInteriorId);
        wanted.wallInteriorId = Finish(preset.wallInteriorId, room.wallInteriorId);
        wanted.backgroundId = Finish(preset.backgroundId, room.backgroundId);
        RoomFurnisher.Furnish(room, wanted, player.NewUid, Take);
        // Read after the last piece has been placed, so that the reply shows the final stock.
        return [.. changed.Select(id => OfficeFurnishing.Stock(player, id))];

        // If the room has floor 5 and the preset wants 7 with none free, 5 stays; if the preset
        // says 0, the floor becomes 0. No finish is deducted from the stock here.
        int Finish(int id, int present) => id == 0 || office.GetFreeInteriorCount(id) > 0 ? id : present;

        // RoomFurnisher asks only once a piece has its place, so pieces that do not fit use up
        // nothing. The stock falls with each call: with two chairs free, a third one in the preset
        // is left out.
        bool Take(int id)
        {
            if (office.GetFreeInteriorCount(id) == 0)
            {
                return false;
            }

            OfficeFurnishing.Count(player, id, -1);
            changed.Add(id);
            return true;
        }
    }
}
