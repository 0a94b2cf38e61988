/*
 * Compares the texts that ZVCUtilString composes for stage locks, missions, deck conditions and
 * ranks with the English content. Each case creates an ArmyStage, which loads the game's tables
 * and texts, so the ids in the cases are rows of that content. The first tests pin exact wording;
 * the last walks whole enums and looks only for traces of a missing or unfilled text.
 */
using static Veltrane.Client.ZVCUtilString;
using static Veltrane.Model.STAGE_UNLOCK_REQ_TYPE;
using static Veltrane.Model.ZVMDeckCondition;

namespace Veltrane.Client.Tests;

public sealed class StageTextTests : IDisposable
{
    /// <summary>
    /// No test reads this field: creating it loads the tables and texts that the static lookups
    /// depend on.
    /// </summary>
    readonly ArmyStage stage = new();

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// The wording depends on the stage as well as on the type: SURT_CLEAR_STAGE gives a numbered
    /// place for 11301, a bare title for 14201 and "Watch" for 14101.
    /// </summary>
    [Theory]
    [InlineData(SURT_CLEAR_DUNGEON, 1105, false, "Opens after Episode 1, stage 1-5")]
    [InlineData(SURT_CLEAR_DUNGEON, 1108, true, "Clear 2-3")]
    [InlineData(SURT_CLEAR_DUNGEON, 9001, true, "Clear Training Ground, tier 1")]
    [InlineData(SURT_CLEAR_PHASE, 1, true, "Clear Challenge, stage 1-1")]
    [InlineData(SURT_CLEAR_STAGE, 11301, false, "Opens after Episode 1, stage 1-1")]
    [InlineData(SURT_CLEAR_STAGE, 14201, false, "Opens after A Paper Dart")]
    [InlineData(SURT_CLEAR_STAGE, 14101, false, "Watch The Night Bell")]
    [InlineData(SURT_CLEAR_LAST_STAGE, 11310, false, "Clear all of Main story Episode 1 ACT.2")]
    [InlineData(SURT_CLEAR_DUNGEON_START_DATETIME, 1101, true, "Clear 1-1")]
    [InlineData(SURT_MISSION_TAB_UNLOCKED, 102, false, "Complete the mission \"Before midnight\"")]
    public void A_lock_says_what_opens_it(STAGE_UNLOCK_REQ_TYPE type, int value, bool isSimple, string text) =>
        Assert.Equal(text, GetUnlockConditionRequireDesc(new UnlockInfo(type, value), isSimple));

    [Fact]
    public void A_stage_that_has_to_be_bought_says_what_to_win_before() =>
        Assert.Equal("For sale once you clear Side story 2, stage 1-2", GetSidestoryUnlockRequireDesc(ZVMStageTemplet.Find(14203)));

    [Fact]
    public void Numbers_land_where_they_belong()
    {
        var last = ZVMStageTemplet.Find(11310)!;
        // The shown number is not the tail of the id: 11310 is stage 5 of act 2, while 11301 above
        // is 1-1.
        Assert.Equal(("Episode 1", "2-5"), (GetEpisodeTitle(last.EpisodeTemplet, last), GetEpisodeNumber(last.EpisodeTemplet, last)));
        // 125 seconds are 2 minutes and 5 seconds, and the seconds are padded to two digits.
        Assert.Equal(
            ["Win within 2:00", "Win within 2:05"],
            new[] { 120, 125 }.Select(time => GetDGMissionText(DUNGEON_GAME_MISSION_TYPE.DGMT_TIME, time))
        );
        // LESS includes its bound, so 2 reads as "2 or less".
        Assert.Equal("SR, SSR units: 2 or less", GetDeckConditionString(new(DECK_CONDITION.UNIT_GRADE_COUNT, MORE_LESS.LESS, 2, [2, 3])));
        // EQUAL with a count of 0 is worded as a ban, not as a number.
        Assert.Equal("Awakened units excluded", GetDeckConditionString(new(DECK_CONDITION.AWAKEN_COUNT, MORE_LESS.EQUAL, 0)));
        // The sign picks the verb and the amount is shown without it.
        Assert.Equal("Starting supply lowered by 2", GetGameConditionString(new(GAME_CONDITION.MODIFY_START_COST, -2)));
        // 101 goes by its last digit and takes "st", but 112 takes "th" because it ends in 12. A
        // rank below one, here -1, falls back to "th".
        Assert.Equal(["st", "nd", "th", "rd", "th"], new[] { 101, 22, 112, 3, -1 }.Select(static rank => GetRankNumber(rank)));
    }

    /// <summary>These keys are put together at run time, where the content check cannot see them.</summary>
    [Fact]
    public void Every_member_has_its_text()
    {
        string[] texts =
        [
            .. Each<EPISODE_CATEGORY>(GetEpisodeCategory),
            .. Each<DUNGEON_GAME_MISSION_TYPE>(static type => GetDGMissionText(type, 61)),
            .. Each<WARFARE_GAME_MISSION_TYPE>(static type => GetWFMissionText(type, 1)),
            .. Each<WARFARE_GAME_CONDITION>(static type => GetWFWinContionText(type) + GetWFLoseConditionText(type)),
            .. Each<DECK_CONDITION>(static type =>
                GetDeckConditionString(new(type, MORE_LESS.MORE, 1, type == DECK_CONDITION.UNIT_ID_NOT ? [1001] : [1]))
            ),
            .. Each<ZVM_UNIT_STYLE_TYPE>(GetUnitStyleType),
            .. Each<ZVM_UNIT_ROLE_TYPE>(static type => GetUnitRoleType(type, true) + GetUnitRoleType(type, false)),
            .. Each<ZVM_INVENTORY_EXPAND_TYPE>(static type => GetExpandDesc(type, isFullMsg: true)),
            .. Each<ZVM_EQUIP_REFINE_RESULT>(GetRefineResultMsg),
            .. Each<ZVCUICollection.CollectionType>(GetCollectionRateStrByType),
            .. Each<ZVMWorldMapMissionTemplet.WorldMapMissionType>(GetWorldMapMissionType),
            .. Each<ZVCUILab.LAB_DETAIL_STATE>(static type =>
                GetLabMenuName(type) + GetLabSelectUnitMenuName(type) + GetLabSelectUnitEmptyMsg(type)
            ),
            .. Each<ZVCUIBaseSceneMenu.BaseSceneMenuType>(static type =>
                GetBaseMenuName(type) + GetBaseMenuNameEng(type) + GetBaseSubMenuDetail(type)
            ),
            .. Each<ZVM_DIVE_EVENT_TYPE>(DiveEvent),
            .. ZVMMissionManager.DicMissionId.Values.Select(static mission => mission.GetTitle() + mission.GetDesc()),
            GET_STRING_WARFARE_RESULT_GAME_TIP + GET_STRING_DIVE_RESULT_GAME_TIP + GET_SHADOW_PALACE_RESULT_GAME_TIP,
        ];
        // A key without a text comes back as the key itself, so "SI_" betrays a missing text and a
        // brace betrays a place that got no value.
        Assert.DoesNotContain(texts, static text => text.Contains("SI_") || text.Contains('{'));

        static string DiveEvent(ZVM_DIVE_EVENT_TYPE type)
        {
            // The texts arrive in out parameters, which the Func that Each expects cannot carry,
            // so this wrapper joins them.
            GetDiveEventText(type, out var title, out var subTitle);
            return title + subTitle;
        }
    }

    /// <summary>
    /// Takes the members from the enum itself, so a new member is tested without a change here. The
    /// texts are made only when the array above is filled.
    /// </summary>
    static IEnumerable<string> Each<T>(Func<T, string> text)
        where T : struct, Enum => Enum.GetValues<T>().Select(text);
}
