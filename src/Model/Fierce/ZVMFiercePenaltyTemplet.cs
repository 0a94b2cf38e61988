/*
 * Describes the penalties and boons of the boss battle and links each to its battle condition.
 * LoadFromLua makes a row and keeps the condition only as a text id; Join later turns that id into
 * battleCondition, which is null until then. Join therefore needs the battle conditions to be
 * loaded. Validate checks the row's own numbers and does not depend on Join.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>A battle condition that a player takes on by choice, for another score.</summary>
public sealed class ZVMFiercePenaltyTemplet : IZVMTemplet
{
    /// <summary>
    /// Kept only so that Join can look the condition up and name it in its message.
    /// </summary>
    string condStrId = "";

    public static IEnumerable<ZVMFiercePenaltyTemplet> Values => ZVMTempletContainer<ZVMFiercePenaltyTemplet>.Values;

    public int Key { get; private init; }

    public FiercePenalty FiercePenaltyType { get; private init; }

    /// <summary>Only one of a group can be chosen.</summary>
    public int PenaltyGroupID { get; private init; }

    public string PenaltyGroupName { get; private init; } = "";

    public string PenaltyGroupDesc { get; private init; } = "";

    public string PenaltyIcon { get; private init; } = "";

    public string PenaltyIconBG { get; private init; } = "";

    public int PenaltyLevel { get; private init; }

    public string PenaltyLevelDesc { get; private init; } = "";

    /// <summary>Screens show a hundredth of it.</summary>
    public float FierceScoreRate { get; private init; }

    public ZVMBattleConditionTemplet? battleCondition { get; private set; }

    public static ZVMFiercePenaltyTemplet? Find(int key) => ZVMTempletContainer<ZVMFiercePenaltyTemplet>.Find(key);

    /// <summary>
    /// The version check comes first, so a row meant for another version is dropped before its type
    /// is examined. The type is the one column whose absence is checked here; the others are taken
    /// as the reader returns them.
    /// </summary>
    public static ZVMFiercePenaltyTemplet? LoadFromLua(ZVMLua lua) =>
        ZVMContentsVersionManager.CheckContentsVersion(lua)
        && lua.Expect(lua.GetDataEnum("FiercePenaltyType", out FiercePenalty type), "[ZVMFiercePenaltyTemplet] invalid FiercePenaltyType")
            ? new()
            {
                FiercePenaltyType = type,
                Key = lua.GetInt32("PenaltyID"),
                PenaltyGroupID = lua.GetInt32("PenaltyGroupID"),
                PenaltyGroupName = lua.GetString("PenaltyGroupName"),
                PenaltyGroupDesc = lua.GetString("PenaltyGroupDesc"),
                PenaltyIcon = lua.GetString("PenaltyIcon"),
                PenaltyIconBG = lua.GetString("PenaltyIconBG"),
                PenaltyLevel = lua.GetInt32("PenaltyLevel"),
                condStrId = lua.GetString("BCondStrID") ?? "",
                FierceScoreRate = lua.GetInt32("FierceScoreRate"),
                PenaltyLevelDesc = lua.GetString("PenaltyLevelDesc"),
            }
            : null;

    public void Join()
    {
        battleCondition = ZVMBattleConditionManager.GetTempletByStrID(condStrId);
        Require(battleCondition is not null, $"[ZVMFiercePenaltyTemplet:{Key}] 배틀 컨디션 템플릿을 찾을 수 없음. condStrId:{condStrId}");
    }

    /// <summary>
    /// The sign of the rate must fit the type: a DEBUFF needs a rate above 0, and a BUFF one below
    /// 0. So a DEBUFF with 500 and a BUFF with -500 pass, while a rate of 0 fails for both. A group
    /// id of 0 is accepted, a negative one is not.
    /// </summary>
    public void Validate()
    {
        var type = FiercePenaltyType;
        Require(PenaltyGroupID >= 0, $"[ZVMFiercePenaltyTemplet:{Key}] 그룹 아이디 이상. penaltyGroupId:{PenaltyGroupID}");
        Require(
            type == FiercePenalty.DEBUFF ? FierceScoreRate > 0 : FierceScoreRate < 0,
            $"[ZVMFiercePenaltyTemplet:{Key}] (격전지원 패널티 타입)-(Score) 데이터 이상. type:{type} type:{type} rate:{FierceScoreRate} "
        );
    }
}
