using System.Numerics;
using static Veltrane.Client.ZVCASUIUnitIllust;

namespace Veltrane.Client;

/// <summary>The boss in its place: figure, name, health, and who fights it now.</summary>
public sealed class ZVCUIGuildCoopBoss : Component
{
    GuildRaidTemplet? m_cGuildRaidTemplet;
    Action<int>? m_dOnClickBoss;
    ZVCASUIUnitIllust? m_spineSD;

    public ZVCUIComStateButton? m_btn;
    public Label m_lbBossName = null!;
    public SceneObject m_rtSDRoot = null!;
    public Image m_imgBossHP = null!;
    public Label m_lbBossHP = null!;
    public SceneObject m_objFight = null!;
    public Label m_lbFightUserName = null!;

    int m_BossStageId => m_cGuildRaidTemplet?.stageId ?? 0;

    public void InitUI(Action<int> onClickBoss)
    {
        m_dOnClickBoss = onClickBoss;
        ZVCUtil.SetBindFunction(
            m_btn,
            () =>
            {
                if (m_BossStageId != 0)
                {
                    m_dOnClickBoss?.Invoke(m_BossStageId);
                }
            }
        );
    }

    public void SetData(GuildRaidTemplet? templet)
    {
        var dungeon = ZVMDungeonManager.GetDungeonTempletBase(templet?.stageId ?? 0);
        Object.SetActive(dungeon is not null);
        if (dungeon is null)
        {
            return;
        }

        // The next boss has a figure of its own.
        if (m_cGuildRaidTemplet?.raidBossSDName != templet!.raidBossSDName)
        {
            CloseFigure();
        }

        m_cGuildRaidTemplet = templet;
        m_lbBossName.Text = dungeon.GetDungeonName();
        PlaySDAnim(ZVCGuildCoopManager.m_BossRemainHp <= 0 ? eAnimation.SD_DOWN : eAnimation.SD_IDLE);
        (m_imgBossHP.FillAmount, m_lbBossHP.Text) = (ZVCGuildCoopManager.BossHealthLeft, ZVCGuildCoopManager.BossHealthText);
        ZVCUIGuildCoopBack.ShowFighter(m_objFight, m_lbFightUserName, ZVCGuildCoopManager.m_BossPlayUserUid);
    }

    protected override void OnDestroyed() => CloseFigure();

    void PlaySDAnim(eAnimation movement)
    {
        if (m_spineSD is not null || OpenSDIllust())
        {
            m_spineSD?.SetAnimation(movement, loop: true, bForceRestart: false);
        }
    }

    bool OpenSDIllust()
    {
        var name = m_cGuildRaidTemplet?.raidBossSDName ?? "";
        m_spineSD = ZVCResourceUtility.OpenSpineSD(name);
        m_rtSDRoot.SetActive(m_spineSD is not null);
        if (m_spineSD is null)
        {
            Log.Debug($"no SD data for the raid's {name}");
            return false;
        }

        m_spineSD.SetDefaultAnimation(eAnimation.SD_IDLE);
        m_spineSD.SetParent(m_rtSDRoot, worldPositionStays: false);
        if (m_spineSD.GetRectTransform() is { } figure)
        {
            (figure.LocalPosition, figure.LocalScale, figure.LocalAngles) = (Vector3.Zero, Vector3.One, Vector3.Zero);
        }

        return true;
    }

    void CloseFigure()
    {
        ZVCResourceUtility.CloseSpineIllust(m_spineSD);
        m_spineSD = null;
    }
}
