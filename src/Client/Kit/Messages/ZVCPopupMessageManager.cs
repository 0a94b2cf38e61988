namespace Veltrane.Client;

/// <summary>The lines that wait for their time; the banner shows them one after the other.</summary>
public static class ZVCPopupMessageManager
{
    static readonly List<PopupMessage> s_llMessage = [];

    public static void AddPopupMessage(
        string message,
        ZVCPopupMessage.eMessagePosition messagePosition = ZVCPopupMessage.eMessagePosition.Top,
        bool bShowFX = false,
        bool bPreemptive = true,
        float delayTime = 0,
        bool bWaitForGameEnd = false,
        bool bIsRefusal = true
    ) => AddPopupMessage(new PopupMessage(message, messagePosition, delayTime, bPreemptive, bShowFX, bWaitForGameEnd, bIsRefusal));

    public static void AddPopupMessage(
        ZVM_ERROR_CODE errorCode,
        ZVCPopupMessage.eMessagePosition messagePosition = ZVCPopupMessage.eMessagePosition.Top,
        bool bShowFX = false,
        bool bPreemptive = true,
        float delayTime = 0,
        bool bWaitForGameEnd = false
    ) => AddPopupMessage(ZVCPacketHandlers.GetErrorNotice(errorCode), messagePosition, bShowFX, bPreemptive, delayTime, bWaitForGameEnd);

    public static void AddPopupMessage(PopupMessage message) => s_llMessage.Add(message);

    /// <summary>While a scene loads, time stands still for all of them.</summary>
    public static void Update(float deltaTime)
    {
        if (s_llMessage.Count == 0 || !ZVCScenManager.IsSceneRunning() || ZVCUIManager.ZVCPopupMessage is not { IsDestroyed: false } banner)
        {
            return;
        }

        // A line about a new hire would tell who it is before the presentation does.
        var scene = ZVCScenManager.GetScenManager()?.GetNowScenID();
        if (
            scene == ZVM_SCEN_ID.NSI_CONTRACT
            && (ZVCUIContractSequence.IsInstanceOpen || ZVCUIGameResultGetUnit.IsInstanceOpen || ZVCUIResult.IsInstanceOpen)
        )
        {
            return;
        }

        for (var i = 0; i < s_llMessage.Count; i++)
        {
            var message = s_llMessage[i];
            if (message.m_delayTime > 0)
            {
                message.m_delayTime -= deltaTime;
            }
            else if (!message.m_bWaitForGameEnd || !IsBattleOrTale(scene))
            {
                s_llMessage.RemoveAt(i--);
                banner.Open(message);
            }
        }
    }

    /// <summary>Results and cutscenes belong to the battle: a line of praise would lie over the people who speak or weep there.</summary>
    static bool IsBattleOrTale(ZVM_SCEN_ID? scene) =>
        scene is ZVM_SCEN_ID.NSI_GAME or ZVM_SCEN_ID.NSI_GAME_RESULT || ZVCUICutScenPlayer.IsInstanceOpen;
}
