namespace Veltrane.Client;

/// <summary>What units say in negotiations, and what the screens show of one.</summary>
public static class NegotiationTalk
{
    /// <summary>By unit and skin; read when somebody speaks for the first time.</summary>
    static Dictionary<(int UnitID, int SkinID), ZVMNegotiateSpeechTemplet>? m_dicNegoSpeech;

    extension(ZVCNegotiateManager)
    {
        /// <inheritdoc cref="ZVCNegotiateManager.GetNegotiateSalary"/>
        public static long GetNegotiateSalary(List<MiscItemData> materials, NEGOTIATE_BOSS_SELECTION bossSelection) =>
            ZVCNegotiateManager.GetNegotiateSalary(ZVCScenManager.CurrentUserData(), materials, bossSelection);

        public static SpeechType GetSpeechType(NEGOTIATE_RESULT result) =>
            result == NEGOTIATE_RESULT.SUCCESS ? SpeechType.GreatSuccess : SpeechType.Success;

        /// <summary>Empty for a unit that has nothing to say.</summary>
        public static string GetSpeech(ZVMUnitData? unit, SpeechType type) =>
            unit is not null && ZVCNegotiateManager.GetSpeechTemplet(unit.m_UnitID, unit.m_SkinID)?.GetKey(type) is { Length: > 0 } key
                ? ZVCStringTable.GetString(key)
                : "";

        /// <summary>A unit without lines of its own speaks like its base unit.</summary>
        public static ZVMNegotiateSpeechTemplet? GetSpeechTemplet(int unitID, int skinID)
        {
            m_dicNegoSpeech ??= Load();
            return m_dicNegoSpeech.GetValueOrDefault((unitID, skinID))
                ?? m_dicNegoSpeech.GetValueOrDefault((unitID, 0))
                ?? m_dicNegoSpeech.GetValueOrDefault((ZVMUnitManager.GetUnitTempletBase(unitID)?.m_BaseUnitID ?? 0, 0));
        }

        /// <param name="userData">From before the answer was applied.</param>
        public static NegotiateResultUIData MakeResultUIData(ZVMUserData userData, ZVMPacket_NEGOTIATE_ACK answer)
        {
            var before = userData.m_ArmyData.GetUnitFromUID(answer.targetUnitUid);
            return new()
            {
                NegotiateResult = answer.negotiateResult,
                TargetUnitUID = answer.targetUnitUid,
                UnitID = before?.m_UnitID ?? 0,
                CreditUsed = answer.finalSalary,
                UnitLevelBefore = before?.m_UnitLevel ?? 0,
                UnitLevelAfter = answer.targetUnitLevel,
                UnitExpBefore = before?.m_iUnitLevelEXP ?? 0,
                UnitExpAfter = answer.targetUnitExp,
                LoyaltyBefore = before?.loyalty ?? 0,
                LoyaltyAfter = answer.targetUnitLoyalty,
            };
        }
    }

    public static void LoadFromLua() => m_dicNegoSpeech = Load();

    /// <summary>Forgets the lines, since other content may have different ones.</summary>
    [DropsTables]
    internal static void Drop() => m_dicNegoSpeech = null;

    static Dictionary<(int UnitID, int SkinID), ZVMNegotiateSpeechTemplet> Load()
    {
        Dictionary<(int UnitID, int SkinID), ZVMNegotiateSpeechTemplet> speeches = [];
        foreach (
            var row in ZVMTempletLoader.LoadCommonPath(
                "AB_SCRIPT",
                "LUA_NEGOTIATE_SPEECH",
                "m_NegoSpeech",
                ZVMNegotiateSpeechTemplet.LoadFromLUA
            )
        )
        {
            if (!speeches.TryAdd((row.m_UnitID, row.m_SkinID), row))
            {
                Log.Error($"m_dicNegoSpeech Duplicate unitID:{row.m_UnitID}, skinID:{row.m_SkinID}");
            }
        }

        return speeches;
    }
}
