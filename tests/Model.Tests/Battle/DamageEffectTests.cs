/*
 * Writes rows of damage effects as Lua text, loads them through ZVMDETempletManager and checks
 * what a row takes over from the one it names in m_BASE_ID. The test then loads again, so it
 * depends on the manager keeping its templets between the two calls of Load.
 */
namespace Veltrane.Model.Tests;

public sealed class DamageEffectTests : IDisposable
{
    readonly WrittenTables tables = new();

    public void Dispose() => tables.Dispose();

    [Fact]
    public void A_row_starts_from_an_earlier_one()
    {
        // SHOT stands before ARROW, so ARROW can build on it. LOST names LATER, which comes only
        // after it, and must end up as the one logged error.
        Load(
            """
            { m_DamageEffectID='SHOT', m_fSeeRange=5, m_dicSkinEffect={ {m_SkinID=3, m_MainEffectName='RED'}, {m_SkinID=4} }, m_dicZVMState={
                { m_StateName='FLY', m_LifeTime=2, m_listZVMEventAttack={ {}, {} }, m_listZVMEventHeal={ {m_fHeal=1}, {m_fHeal=2} } } } },
            { m_DamageEffectID='ARROW', m_BASE_ID='SHOT', m_MainEffectName='FX', m_dicZVMState={
                { m_StateName='FLY', m_listZVMEventAttack={ {} }, m_listZVMEventHeal={ {m_fHeal=3} } }, { m_StateName='FALL' } } },
            { m_DamageEffectID='LOST', m_BASE_ID='LATER' }, { m_DamageEffectID='LATER' }
            """
        );

        var arrow = ZVMDETempletManager.GetDETemplet("ARROW")!;
        var fly = arrow.GetState("FLY")!;
        Assert.Equal((5f, 2f, 1), (arrow.m_fSeeRange, fly.m_LifeTime, fly.m_listZVMEventAttack.Count));
        // ARROW writes one heal over the first of SHOT's two and keeps the second, while its
        // single attack replaces both of SHOT's.
        Assert.Equal([3f, 2f], fly.m_listZVMEventHeal.Select(heal => heal.m_fHeal));
        // Skin 3 keeps the RED of SHOT, and skin 4, which has no name, gives the dummy.
        Assert.Equal(["FX", "FX", "RED", "AB_FX_DUMMY"], new[] { -1, 0, 3, 4 }.Select(arrow.GetMainEffectName));
        Assert.NotNull(arrow.GetState("FALL"));

        var shot = ZVMDETempletManager.GetDETemplet("SHOT")!;
        // ARROW's new state and shorter attack list must not reach back into SHOT.
        Assert.Equal((1, 2), (shot.m_dicZVMState.Count, shot.GetState("FLY")!.m_listZVMEventAttack.Count));
        Assert.Equal(
            "ZVMDETempletManager LoadFromLUA m_BASE_ID dont exist m_DamageEffectID: LOST, m_BASE_ID: LATER filename:EFFECTS m_dicZVMDamageEffectTemplet[3]",
            Assert.Single(tables.Log.Errors)
        );

        Load("{ m_DamageEffectID='SHOT', m_fSeeRange=8 }");
        // A reload fills the templet already handed out, so a reference taken before it sees 8.
        Assert.Equal(8, shot.m_fSeeRange);
        Assert.Same(shot, ZVMDETempletManager.GetDETemplet("SHOT"));
    }

    void Load(string rows)
    {
        tables["EFFECTS"] = $"m_dicZVMDamageEffectTemplet = {{ {rows} }}";
        ZVMDETempletManager.LoadFromLUA(["EFFECTS"], bReload: true);
    }
}
