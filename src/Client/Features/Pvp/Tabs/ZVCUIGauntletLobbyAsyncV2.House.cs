namespace Veltrane.Client;

// The house opponents, tier by tier: each opens the next.
public sealed partial class ZVCUIGauntletLobbyAsyncV2
{
    readonly List<ZVCUIGauntletLobbyAsyncSubTab> m_lstSubTalSlots = [];
    List<NpcPvpTarget> m_lstCurNpcBot = [];

    /// <summary>From 1; 0: the highest that is open.</summary>
    int m_iCurNPCBotTier;

    /// <summary>The house opponents, below their tiers.</summary>
    public SceneObject m_objAsyncNPC = null!;
    public LoopingList m_lvsrAsyncNPC = null!;
    public SceneObject m_objTiers = null!;
    public ZVCUIGauntletLobbyAsyncSubTab m_pfbTier = null!;

    /// <summary>Of the house opponents, opened by the last battle; 0 for none.</summary>
    [NotInLayout]
    public int m_iNewOpendNpcTier;

    void OpenHouse()
    {
        RefreshTiers();
        PointAt(m_lstCurNpcBot.FirstOrDefault()?.userFriendCode ?? 0);
        if (m_lstCurNpcBot.Count == 0)
        {
            m_lvsrAsyncNPC.Show(0, fromFirst: true);
            ZVCPacketSender.Send_ZVMPacket_NPC_PVP_TARGET_LIST_REQ(m_iCurNPCBotTier);
        }
    }

    void ShowCrews(List<NpcPvpTarget> crews)
    {
        m_lstCurNpcBot = crews;
        pointedOpponent = crews.FirstOrDefault()?.userFriendCode ?? 0;
        m_lvsrAsyncNPC.Show(crews.Count, fromFirst: true);
        m_lstSubTalSlots.Find(tier => tier.Tier == m_iNewOpendNpcTier)?.OnActiveEffect();
        m_iNewOpendNpcTier = 0;
    }

    void FillHouse(ZVCUIGauntletAsyncSlot slot, int index)
    {
        slot.SetUI(m_lstCurNpcBot[index]);
        slot.Point(pointedOpponent);
    }

    void RefreshTiers()
    {
        var progress = ZVCScenManager.CurrentUserData()?.m_NpcData ?? new();
        m_iCurNPCBotTier = m_iCurNPCBotTier == 0 ? progress.MaxOpenedTier : m_iCurNPCBotTier;
        while (m_lstSubTalSlots.Count < Math.Max(1, progress.MaxTierCount))
        {
            var tier = m_pfbTier.Copy(m_objTiers);
            tier.Init(m_lstSubTalSlots.Count + 1, ChooseTier);
            tier.Object.Show();
            m_lstSubTalSlots.Add(tier);
        }

        m_lstSubTalSlots.ForEach(tier => tier.Refresh(m_iCurNPCBotTier, progress.MaxOpenedTier));
    }

    void ChooseTier(int tier)
    {
        if (tier != m_iCurNPCBotTier)
        {
            m_iCurNPCBotTier = tier;
            RefreshTiers();
            ZVCPacketSender.Send_ZVMPacket_NPC_PVP_TARGET_LIST_REQ(tier);
        }
    }
}
