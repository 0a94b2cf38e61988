using static Veltrane.LocalServer.RefusedException;
using static Veltrane.Model.ZVM_EQUIP_REFINE_RESULT;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>The random options and the set of a piece. A roll waits in the player's record until it is confirmed or dropped.</summary>
sealed class Tuning : Feature
{
    const int Perfect = ZVMEquipTuningManager.MAX_PRECISION;

    public Tuning(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_EQUIP_TUNING_REFINE_REQ>(Refine);
        Change<ZVMPacket_EQUIP_TUNING_STAT_CHANGE_REQ>(RollOption);
        Change<ZVMPacket_EQUIP_TUNING_STAT_CHANGE_CONFIRM_REQ>(ConfirmOption);
        Change<ZVMPacket_EQUIP_ITEM_FIRST_SET_OPTION_REQ>(GiveFirstSet);
        Change<ZVMPacket_EQUIP_ITEM_CHANGE_SET_OPTION_REQ>(RollSet);
        Change<ZVMPacket_EQUIP_ITEM_CONFIRM_SET_OPTION_REQ>(ConfirmSet);
        Change<ZVMPacket_EQUIP_TUNING_CANCEL_REQ>(
            static (player, _) => new ZVMPacket_EQUIP_TUNING_CANCEL_ACK { equipTuningCandidate = Keep(player, new()) }
        );
    }

    static ZVMPacket_EQUIP_TUNING_REFINE_ACK Refine(Player player, ZVMPacket_EQUIP_TUNING_REFINE_REQ request)
    {
        var (piece, kind) = Workpiece.Of(player, request.equipUID, ContentsType.FACTORY_TUNING);
        var option = request.equipOptionID;
        Unless(piece.GroupOf(option) is not null, NEC_FAIL_EQUIP_TUNING_RANDOM_STAT_EMPTY);
        Unless(piece.PrecisionOf(option) < Perfect, NEC_FAIL_EQUIP_TUNING_ALREADY_MAX_PRECISION);
        var (result, gain) = RandomGenerator.Next(100) switch
        {
            < 15 => (NERR_GREAT_SUCCESS, RandomGenerator.Range(18, 31)),
            < 80 => (NERR_SUCCESS, RandomGenerator.Range(7, 15)),
            _ => (NERR_FAIL, RandomGenerator.Range(1, 4)),
        };
        ref var precision = ref option == 1 ? ref piece.m_Precision : ref piece.m_Precision2;
        precision = Math.Min(precision + gain, Perfect);
        SetOption(piece, option, piece.m_Stat[option].type);
        player.Report(ZVM_MISSION_COND.EQUIP_TUNING, 1, kind.Key);
        return new()
        {
            equipRefineResult = result,
            precision = precision,
            equipItemData = piece,
            costItemDataList = player.Pay(FactoryPrices.OfRefine(player.User, kind)),
        };
    }

    static ZVMPacket_EQUIP_TUNING_STAT_CHANGE_ACK RollOption(Player player, ZVMPacket_EQUIP_TUNING_STAT_CHANGE_REQ request)
    {
        var (piece, kind) = Workpiece.Of(player, request.equipUID, ContentsType.FACTORY_TUNING);
        var option = request.equipOptionID;
        var group = piece.GroupOf(option);
        Unless(group is not null, NEC_FAIL_EQUIP_TUNING_RANDOM_STAT_EMPTY);
        Unless(group.PickRandomStat(piece.m_Stat[option].type, out var rolled), NEC_FAIL_EQUIP_TUNING_RANDOM_STAT_GROUP_EMPTY);
        player.Report(ZVM_MISSION_COND.EQUIP_TUNING, 1, kind.Key);
        return new()
        {
            equipOptionID = option,
            equipItemData = piece,
            costItemDataList = player.Pay(FactoryPrices.OfOptionChange(player.User, kind)),
            equipTuningCandidate = KeepOption(player, piece, option, rolled.m_StatType),
        };
    }

    static ZVMPacket_EQUIP_TUNING_STAT_CHANGE_CONFIRM_ACK ConfirmOption(
        Player player,
        ZVMPacket_EQUIP_TUNING_STAT_CHANGE_CONFIRM_REQ request
    )
    {
        var (piece, option) = (Workpiece.Of(player, request.equipUID, ContentsType.FACTORY_TUNING).Piece, request.equipOptionID);
        var rolled = player.User.RolledOption(piece.m_ItemUid, option);
        Unless(rolled is not null, NEC_FAIL_EQUIP_TUNING_RESERVED_STAT_EMPTY);
        SetOption(piece, option, rolled.Value);
        return new() { equipItemData = piece, equipTuningCandidate = KeepOption(player, piece, option, ZVM_STAT_TYPE.NST_RANDOM) };
    }

    static ZVMPacket_EQUIP_ITEM_FIRST_SET_OPTION_ACK GiveFirstSet(Player player, ZVMPacket_EQUIP_ITEM_FIRST_SET_OPTION_REQ request)
    {
        var (piece, kind) = Workpiece.Of(player, request.equipUID, ContentsType.FACTORY_TUNING);
        Unless(piece.m_SetOptionId < 1, NEC_FAIL_ALREADY_APPLY_SET_OPTION);
        piece.m_SetOptionId = AnotherSet(piece, kind);
        return new() { equipUID = piece.m_ItemUid, setOptionId = piece.m_SetOptionId };
    }

    static ZVMPacket_EQUIP_ITEM_CHANGE_SET_OPTION_ACK RollSet(Player player, ZVMPacket_EQUIP_ITEM_CHANGE_SET_OPTION_REQ request)
    {
        var (piece, kind) = Workpiece.Of(player, request.equipUID, ContentsType.FACTORY_TUNING);
        var set = AnotherSet(piece, kind);
        player.Report(ZVM_MISSION_COND.EQUIP_TUNING, 1, kind.Key);
        return new()
        {
            equipUID = piece.m_ItemUid,
            setOptionId = set,
            costItemData = player.Pay(FactoryPrices.OfSetChange(player.User, kind)),
            equipTuningCandidate = Keep(player, new() { equipUid = piece.m_ItemUid, setOptionId = set }),
        };
    }

    static ZVMPacket_EQUIP_ITEM_CONFIRM_SET_OPTION_ACK ConfirmSet(Player player, ZVMPacket_EQUIP_ITEM_CONFIRM_SET_OPTION_REQ request)
    {
        var piece = Workpiece.Of(player, request.equipUID, ContentsType.FACTORY_TUNING).Piece;
        piece.m_SetOptionId = player.User.GetReservedSetOption(piece.m_ItemUid);
        Unless(piece.m_SetOptionId != 0, NEC_FAIL_INVALID_SET_OPTION_ID);
        return new()
        {
            equipUID = piece.m_ItemUid,
            setOptionId = piece.m_SetOptionId,
            equipTuningCandidate = Keep(player, new()),
        };
    }

    static int AnotherSet(ZVMEquipItemData piece, ZVMEquipTemplet kind) =>
        kind.MakeSetOption(piece.m_SetOptionId) is not 0 and var set ? set : throw new RefusedException(NEC_FAIL_NOT_EXIST_SET_OPTION);

    static void SetOption(ZVMEquipItemData piece, int option, ZVM_STAT_TYPE type) =>
        piece.m_Stat[option] =
            piece.GroupOf(option)?.GenerateSubStat(type, piece.PrecisionOf(option))
            ?? throw new RefusedException(NEC_FAIL_EQUIP_TUNING_RANDOM_STAT_GROUP_EMPTY);

    /// <summary>Keeps a rolled option until the player decides, beside what was rolled for the piece's other option.</summary>
    static ZVMEquipTuningCandidate KeepOption(Player player, ZVMEquipItemData piece, int option, ZVM_STAT_TYPE type)
    {
        var other = player.User.RolledOption(piece.m_ItemUid, 3 - option) ?? ZVM_STAT_TYPE.NST_RANDOM;
        var (first, second) = option == 1 ? (type, other) : (other, type);
        return Keep(
            player,
            new()
            {
                equipUid = piece.m_ItemUid,
                option1 = first,
                option2 = second,
            }
        );
    }

    static ZVMEquipTuningCandidate Keep(Player player, ZVMEquipTuningCandidate candidate) => player.User.m_EquipTuningCandidate = candidate;
}
