/*
 * Keeps each player's saved outfits in his SavedOutfits state and puts them on units. A preset is
 * a list of item uids in which the index is the place on the unit and 0 means empty. Handlers
 * reach the presets through Of, directly or by way of At, so the list is filled up and rid of
 * vanished pieces before it is used. Fill also works out a preset's type anew whenever its pieces
 * change. Apply leaves the actual wearing to Equipment, whose rules therefore hold for presets as
 * well.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Saved outfits. A preset only names its pieces: they stay free for any other use.</summary>
sealed class EquipPresets : Feature
{
    public EquipPresets(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_EQUIP_PRESET_LIST_REQ>(static (player, _) => new ZVMPacket_EQUIP_PRESET_LIST_ACK { presetDatas = Of(player) });
        Change<ZVMPacket_EQUIP_PRESET_ADD_REQ>(Add);
        Change<ZVMPacket_EQUIP_PRESET_CHANGE_NAME_REQ>(Rename);
        Change<ZVMPacket_EQUIP_PRESET_CHANGE_INDEX_REQ>(Reorder);
        Change<ZVMPacket_EQUIP_PRESET_REGISTER_REQ>(Register);
        Change<ZVMPacket_EQUIP_PRESET_REGISTER_ALL_REQ>(RegisterAll);
        Change<ZVMPacket_EQUIP_PRESET_APPLY_REQ>(Apply);
    }

    /// <summary>At least the free ones, and without the pieces that have been used up since.</summary>
    static List<ZVMEquipPresetData> Of(Player player, int atLeast = 0)
    {
        var presets = player.State<SavedOutfits>().Presets;
        // Fills up to the larger of the two counts, so a caller who asks for nothing still gets
        // the free ones. Presets beyond that are never cut off here.
        while (presets.Count < Math.Max(atLeast, ZVMCommonConst.EQUIP_PRESET_BASIC_COUNT))
        {
            // The count is read before the preset is added, so its index equals its position in
            // the list. Reorder insists on the same rule.
            presets.Add(ZVMItemManager.GetNewEmptyPresetData(presets.Count));
        }

        presets.ForEach(preset => Fill(player, preset, preset.equipUids));
        return presets;
    }

    /// <summary>
    /// A negative index and one past the end both give null here and are refused.
    /// </summary>
    static ZVMEquipPresetData At(Player player, int index) =>
        Of(player).ElementAtOrDefault(index) ?? throw new RefusedException(NEC_FAIL_EQUIP_PRESET_INVALID_PRESET_INDEX);

    static ZVMUnitData UnitOf(Player player, long uid) =>
        player.User.m_ArmyData.GetUnitFromUID(uid) ?? throw new RefusedException(NEC_FAIL_EQUIP_PRESET_INVALID_UNIT_DATA);

    static ZVMEquipTemplet? TempletOf(Player player, long uid) =>
        player.User.m_InventoryData.GetItemEquip(uid) is { } item ? ZVMEquipTemplet.Find(item.m_ItemEquipID) : null;

    static ZVMEquipPresetData Fill(Player player, ZVMEquipPresetData preset, IEnumerable<long> uids)
    {
        // A vanished piece becomes 0 and is not dropped, since the others would slide into wrong
        // places: with 41 gone, [0, 41, 0, 87] becomes [0, 0, 0, 87]. The new list is complete
        // before it is assigned, so a preset's own list may be passed in.
        preset.equipUids = [.. uids.Select(uid => TempletOf(player, uid) is null ? 0 : uid)];
        // Empty places are 0, so the maximum finds a piece if there is one, and that piece's type
        // stands for the whole preset. The list needs at least one place, because Max throws on an
        // empty one.
        preset.presetType = TempletOf(player, preset.equipUids.Max())?.PresetType ?? ZVM_EQUIP_PRESET_TYPE.NEPT_NONE;
        return preset;
    }

    static ZVMPacket_EQUIP_PRESET_ADD_ACK Add(Player player, ZVMPacket_EQUIP_PRESET_ADD_REQ request)
    {
        var (held, added) = (Of(player).Count, request.addPresetCount);
        RefusedException.Unless(added > 0, NEC_FAIL_EQUIP_PRESET_INVALID_ADD_COUNT);
        // Compared by subtraction, since held + added could overflow for a huge request. With a
        // maximum of 50 and 45 held, 5 more pass and 6 are refused.
        RefusedException.Unless(added <= ZVMCommonConst.EQUIP_PRESET_MAX_COUNT - held, NEC_FAIL_EQUIP_PRESET_MAX_COUNT);
        var left = player.Pay(ZVMCommonConst.EQUIP_PRESET_EXPAND_COST_ITEM_ID, ZVMCommonConst.EQUIP_PRESET_EXPAND_COST_VALUE * added);
        // Asking for the new total makes Of append the missing presets.
        return new() { totalPresetCount = Of(player, held + added).Count, costItemDataList = [left] };
    }

    static ZVMPacket_EQUIP_PRESET_CHANGE_NAME_ACK Rename(Player player, ZVMPacket_EQUIP_PRESET_CHANGE_NAME_REQ request)
    {
        var name = request.newPresetName ?? "";
        // An empty name is fine. Length counts UTF-16 units, so an emoji can use up two, and
        // control characters such as line breaks are refused.
        var isFit = name.Length <= ZVMCommonConst.EQUIP_PRESET_NAME_MAX_LENGTH && !name.Any(char.IsControl);
        RefusedException.Unless(isFit, NEC_FAIL_EQUIP_PRESET_INVALID_NAME);
        At(player, request.presetIndex).presetName = name;
        return new() { presetIndex = request.presetIndex, newPresetName = name };
    }

    static ZVMPacket_EQUIP_PRESET_CHANGE_INDEX_ACK Reorder(Player player, ZVMPacket_EQUIP_PRESET_CHANGE_INDEX_REQ request)
    {
        var presets = Of(player);
        // On the wire a list can have gaps.
        foreach (var move in request.changeIndices.Where(static one => one is not null))
        {
            // The list is sorted only after the loop, so beforeIndex means the old order for every
            // move, and a swap of 0 to 1 and 1 to 0 works.
            var preset =
                presets.ElementAtOrDefault(move.beforeIndex) ?? throw new RefusedException(NEC_FAIL_EQUIP_PRESET_INVALID_INDEX_RANGE);
            preset.presetIndex = move.afterIndex;
        }

        // Sorts the saved list itself, so the new order needs no further storing. Afterwards each
        // index must equal its position, which rules out doubles, gaps and numbers out of range:
        // of three presets, moving only 0 to 2 leaves 1, 2, 2 and is refused.
        presets.Sort(static (lhs, rhs) => lhs.presetIndex.CompareTo(rhs.presetIndex));
        RefusedException.Unless(
            presets.Index().All(static one => one.Item.presetIndex == one.Index),
            NEC_FAIL_EQUIP_PRESET_INVALID_INDEX_DUPLICATE
        );
        return new() { presetDatas = presets };
    }

    static ZVMPacket_EQUIP_PRESET_REGISTER_ACK Register(Player player, ZVMPacket_EQUIP_PRESET_REGISTER_REQ request)
    {
        var (preset, place) = (At(player, request.presetIndex), (int)request.equipPosition);
        RefusedException.Unless(place >= 0 && place < preset.equipUids.Count, NEC_FAIL_EQUIP_PRESET_INVALID_EQUIP_POSITION);
        // The place is emptied first, so the piece being replaced counts neither for the type nor
        // as a double. A preset with a single piece can thus change its type. A uid of 0 in the
        // request stops here and just clears the place.
        preset.equipUids[place] = 0;
        if (request.equipUid != 0)
        {
            var templet = TempletOf(player, request.equipUid) ?? throw new RefusedException(NEC_FAIL_INVALID_EQUIP_ITEM);
            var type = Fill(player, preset, preset.equipUids).presetType;
            RefusedException.Unless(templet.IsValidEquipPosition(request.equipPosition), NEC_FAIL_EQUIP_PRESET_INVALID_EQUIP_POSITION);
            RefusedException.Unless(
                type == ZVM_EQUIP_PRESET_TYPE.NEPT_NONE || type == templet.PresetType,
                NEC_FAIL_EQUIP_PRESET_INVALID_EQUIP_TYPE
            );
            RefusedException.Unless(!preset.equipUids.Contains(request.equipUid), NEC_FAIL_EQUIP_PRESET_DUPLICATE_EQUIP_UID);
            preset.equipUids[place] = request.equipUid;
            // Looks at the whole set, so the new piece must already be in it.
            RefusedException.Unless(
                !ZVMItemManager.HasSeveralExclusives(preset.equipUids, player.User.m_InventoryData),
                NEC_FAIL_EQUIP_PRIVATE
            );
        }

        return new() { presetData = Fill(player, preset, preset.equipUids) };
    }

    static ZVMPacket_EQUIP_PRESET_REGISTER_ALL_ACK RegisterAll(Player player, ZVMPacket_EQUIP_PRESET_REGISTER_ALL_REQ request)
    {
        var unit = UnitOf(player, request.unitUid);
        RefusedException.Unless(unit.GetValidEquipUids().Any(), NEC_FAIL_EQUIP_PRESET_INVALID_UNIT_EQUIP_UIDS);
        // Replaces every place, empty ones too. Fill builds a list of its own, so the preset does
        // not follow the unit's later changes.
        return new() { presetData = Fill(player, At(player, request.presetIndex), unit.EquipItemUids) };
    }

    static ZVMPacket_EQUIP_PRESET_APPLY_ACK Apply(Player player, ZVMPacket_EQUIP_PRESET_APPLY_REQ request)
    {
        var (preset, unit) = (At(player, request.presetIndex), UnitOf(player, request.applyUnitUid));
        RefusedException.Unless(
            preset.presetType == ZVMUnitTempletBase.Find(unit.m_UnitID)?.EquipPresetType,
            NEC_FAIL_EQUIP_PRESET_INVALID_UNIT_TYPE
        );
        var outfit = ZVMItemManager.GetOutfitWithPreset(unit, preset.equipUids, player.User.m_InventoryData);

        // The unit is in the answer even if no piece was taken from it. Other wearers join when
        // they lose a piece.
        var changed = new List<ZVMUnitData> { unit };

        // Everything comes off first, so that no step on the way has two exclusive pieces or one piece twice.
        foreach (
            var item in outfit.Concat(unit.EquipItemUids).Where(static uid => uid > 0).Select(uid => Equipment.Held(player, uid)).ToList()
        )
        {
            // A piece that the unit wears and the preset also names comes up twice. After the
            // first time it has no owner and is passed over.
            if (item.m_OwnerUnitUID > 0)
            {
                var wearer = UnitOf(player, item.m_OwnerUnitUID);
                Equipment.TakeOff(player, wearer, item);
                changed.Add(wearer);
            }
        }

        // The index is taken before empty places are filtered out, so it remains the position:
        // [11, 0, 13] puts 11 into place 0 and 13 into place 2.
        foreach (var (place, uid) in outfit.Index().Where(static one => one.Item > 0))
        {
            Equipment.PutOn(player, unit, Equipment.Held(player, uid), (ITEM_EQUIP_POSITION)place);
        }

        // A wearer is added once for each piece lost, hence the Distinct.
        return new()
        {
            presetIndex = request.presetIndex,
            updateUnitDatas =
            [
                .. changed
                    .Distinct()
                    .Select(static one => new ZVMPacket_EQUIP_PRESET_APPLY_ACK.UnitEquipUidSet
                    {
                        unitUid = one.m_UnitUID,
                        equipUids = [.. one.EquipItemUids],
                    }),
            ],
        };
    }
}
