using System.Numerics;

namespace Veltrane.Client;

// TODO(ZVCGameHud): all in this file are stubs of what the game client and the battle's scene call
public class ZVCGameHud
{
    public virtual ZVM_TEAM_TYPE CurrentViewTeamType { get; set; }

    public int m_WaveCount { get; set; }

    public virtual int GetSelectUnitDeckIndex() => -1;

    public virtual int GetSelectShipSkillDeckIndex() => -1;

    public virtual int GetDeckIndex(SceneObject deckObject) => -1;

    public virtual int GetShipSkillDeckIndex(SceneObject deckObject) => -1;

    public virtual long GetDeckUnitUID(int index) => 0;

    public virtual ZVCUIHudDeck? GetHudDeckByUnitUID(long unitUID) => null;

    public virtual ZVCUIHudShipSkillDeck? GetShipSkillDeck(int index) => null;

    public virtual bool IsShowDangerMsg() => false;

    public virtual bool IsOpenPause() => false;

    public virtual void Init(ZVCGameClient cGameClient) { }

    public virtual void InitUI(SceneObject root) { }

    public virtual void LoadUI(ZVMGameData cZVMGameData) { }

    public virtual void LoadComplete(ZVMGameData cZVMGameData) { }

    public virtual void StartGame(ZVMGameRuntimeData cZVMGameRuntimeData) { }

    public virtual void EndGame() { }

    public virtual void Clear() { }

    public virtual void Update(float fDeltaTime) { }

    public virtual void SetShowUI(bool bShowUI, bool bDev) { }

    public virtual void SetLeftMenu(ZVMGameRuntimeData cZVMGameRuntimeData) { }

    public virtual void SetUIByRuntimeData(ZVMGameData cZVMGameData, ZVMGameRuntimeData cZVMGameRuntimeData) { }

    public virtual void SetDeck(ZVMGameData cZVMGameData) { }

    public virtual void SetAssistDeck(ZVMGameTeamData cZVMGameTeamData) { }

    public virtual void SetSyncDeck(ZVMGameSyncData_Deck cSyncData) { }

    public virtual void TouchDownDeck(int index) { }

    public virtual void TouchUpDeck(int index, bool bUseTouchScale) { }

    public virtual void TouchDownShipSkillDeck(int index) { }

    public virtual void TouchUpShipSkillDeck(int index) { }

    public virtual void UnSelectUnitDeck() { }

    public virtual void UnSelectShipSkillDeck() { }

    public virtual void MoveDeck(int index, float fPosX, float fPosY) { }

    public virtual void MoveShipSkillDeck(int index, float fPosX, float fPosY) { }

    public virtual void ReturnDeck(int index) { }

    public virtual void ReturnShipSkillDeck(int index) { }

    public virtual void UseDeck(int unitDeckIndex, bool bRetreat) { }

    public virtual void UseShipSkillDeck(int shipSkillDeckIndex) { }

    public virtual void UseCompleteDeck() { }

    public virtual void UseCompleteDeckByUnitUID(long unitUID, bool bReturnDeckActive) { }

    public virtual void UseCompleteDeckAssist(bool bReturnDeckActive) { }

    public virtual void ReturnDeckByShipSkillID(int shipSkillID) { }

    public virtual void ReturnDeckByTacticalCommandID(int TCID) { }

    public virtual void SetRespawnCost() { }

    public virtual void SetRespawnCostAssist() { }

    public virtual void SetMainGage(bool bGageA, float fHP, bool bLong) { }

    public virtual void SetAttackPoint(bool bLeft, int value) { }

    public virtual void SetCurrentWaveUI(int waveID) { }

    public virtual void UpdateRemainUnitCount(int count) { }

    public virtual void SetMessage(string str) { }

    public virtual void SetTimeOver(bool bSet) { }

    public virtual void SetTimeWarningFX(bool bActive) { }

    public virtual void SetNetworkLatencyLevel(int level) { }

    public virtual void SetNetworkWeak(bool bOn) { }

    public virtual void SetMultiply(int multiply) { }

    public virtual void SetKillCount(long killCount) { }

    public virtual void SetFierceBattleScore(int fierceScore) { }

    public virtual void SetTrimBattleScore(int trimScore) { }

    public virtual void PlayDangerMsg(string msg) { }

    public virtual void StopDangerMsg() { }

    public virtual void ChangeGameSpeedTypeUI(ZVM_GAME_SPEED_TYPE speedType) { }

    public virtual void ChangeGameAutoSkillTypeUI(ZVM_GAME_AUTO_SKILL_TYPE autoSkillType) { }

    public virtual void ToggleAutoRespawn(bool bOn) { }

    public virtual void RefreshClassGuide() { }

    public virtual void TogglePause(bool bSet, bool bLocalServer) { }

    public virtual void OpenPause(Action onContinue) { }

    public virtual void ClosePause() { }

    public virtual void OnClickContinueOnPause() { }

    public virtual void ShowTooltip(int index, Vector2 touchPos) { }

    public virtual void CloseTooltip() { }
}

// TODO(ZVCGameHudReplay): stub
public sealed class ZVCGameHudReplay : ZVCGameHud;

// TODO(ZVCGameHudObserver): stub
public sealed class ZVCGameHudObserver : ZVCGameHud;

// TODO(ZVCUIHudDeck): stub
public class ZVCUIHudDeck
{
    public virtual void SetDeckUnitLevel(ZVMUnitData? unitData, int buffUnitLevel) { }
}

// TODO(ZVCUIHudShipSkillDeck): stub
public sealed class ZVCUIHudShipSkillDeck
{
    public ZVMShipSkillTemplet? m_ZVMShipSkillTemplet { get; set; }
}

// TODO(ZVCUIGameToastMSG): stub
public class ZVCUIGameToastMSG
{
    public virtual void Reset(ZVMGameData? cZVMGameData, ZVMGameRuntimeData cZVMGameRuntimeData) { }

    public virtual void Invalid() { }

    public virtual void Update() { }

    public virtual void SetCost(int cost) { }
}
