using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

/// <summary>The month's event: what may be merged, what comes of it, and that the book of trophies begins anew.</summary>
public class TrophyTests
{
    const int N = 100101;
    const int R = 100102;
    const int Memo = 1101;
    const int CaseFile = 1102;

    [Fact]
    public async Task Three_trophies_of_a_grade_become_one_of_the_next_and_whatever_does_not_fit_costs_nothing()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var client = await Fighter.Join(server, "veteran", "");
        var (memos, files) = (await Owned(Memo), await Owned(CaseFile));
        await server.With<bool>("veteran", player => player.User.m_ArmyData.GetTrophyFromUID(memos[3])!.m_bLock = true);
        foreach (
            var (refusal, group, uids) in new (ZVM_ERROR_CODE, int, List<long>)[]
            {
                (NEC_FAIL_EVENT_COLLECTION_MERGE_RECIPE_TEMPLET, 1, memos[..3]),
                (NEC_FAIL_EVENT_COLLECTION_MERGE_INVALID_INPUT_VALUE, N, memos[..2]),
                (NEC_FAIL_EVENT_COLLECTION_MERGE_INVALID_INPUT_VALUE, N, memos[..4]),
                (NEC_FAIL_EVENT_COLLECTION_MERGE_INVALID_INPUT_VALUE, N, [memos[0], memos[1], memos[1]]),
                (NEC_FAIL_EVENT_COLLECTION_MERGE_INVALID_INPUT_GROUP_ID, N, [memos[0], memos[1], files[0]]),
                (NEC_FAIL_UNIT_NOT_EXIST, N, [memos[0], memos[1], (await People())[0]]),
                (NEC_FAIL_UNIT_LOCKED, N, memos[1..4]),
            }
        )
        {
            Assert.Equal(refusal, (await Merge(group, uids)).errorCode);
        }

        Assert.Equal(memos, await Owned(Memo));
        var merged = await Merge(N, memos[..3]);
        Assert.Equal(NEC_OK, merged.errorCode);
        var detail = ZVMEventCollectionTemplet
            .DetailsOf(1)
            .Single(trophy => trophy.Key == merged.rewardData!.unitDataList.Single().m_UnitID);
        Assert.Equal(R, detail.CollectionGradeGroupId);
        Assert.Equal(memos[3..], await Owned(Memo));

        Task<List<long>> Owned(int unitId) =>
            server.With(
                "veteran",
                player => player.User.m_ArmyData.GetTrophyListByUnitID(unitId).Select(static unit => unit.m_UnitUID).ToList()
            );

        Task<List<long>> People() => server.With("veteran", static player => player.User.m_ArmyData.m_dicMyUnit.Keys.ToList());

        Task<ZVMPacket_EVENT_COLLECTION_MERGE_ACK> Merge(int group, List<long> uids) =>
            client.Ask<ZVMPacket_EVENT_COLLECTION_MERGE_ACK>(
                new ZVMPacket_EVENT_COLLECTION_MERGE_REQ
                {
                    collectionMergeId = 1,
                    mergeRecipeGroupId = group,
                    consumeTrophyUids = uids,
                }
            );
    }

    [Fact]
    public async Task A_new_run_begins_with_the_trophies_that_are_still_there()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        await server.With(
            "veteran",
            static player =>
            {
                var army = player.User.m_ArmyData;
                army.RemoveUnitList([.. army.GetTrophyListByUnitID(Memo).Select(static unit => unit.m_UnitUID)]);
                return army.m_dicMyTrophy.Count;
            }
        );
        Assert.Contains(Memo, await Book());
        await server.Tell($"clock {31 * 86400}");
        var book = await Book();
        Assert.DoesNotContain(Memo, book);
        Assert.Contains(CaseFile, book);

        async Task<HashSet<int>> Book()
        {
            using var client = server.Connect();
            return (await client.Join((await client.Login("veteran", "")).accessToken)).eventCollectionInfo.goodsCollection;
        }
    }
}
