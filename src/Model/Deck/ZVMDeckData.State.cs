/*
 * Holds the deck's current activity and answers two questions from it. IsValidState turns the
 * state into an error code, where only a deck in the normal state gets NEC_OK. IsValidGame
 * compares the state with what RequiredState gives for the battle type, and a null from there
 * equals no state, so the answer is false. SetState stores what it is given without checking the
 * change.
 */
namespace Veltrane.Model;

public sealed partial class ZVMDeckData
{
    public ZVM_DECK_STATE GetState() => m_DeckState;

    public void SetState(ZVM_DECK_STATE state) => m_DeckState = state;

    public ZVM_ERROR_CODE IsValidState() =>
        m_DeckState switch
        {
            ZVM_DECK_STATE.DECK_STATE_NORMAL => ZVM_ERROR_CODE.NEC_OK,
            ZVM_DECK_STATE.DECK_STATE_WORLDMAP_MISSION => ZVM_ERROR_CODE.NEC_FAIL_WORLDMAP_MISSION_DOING,
            ZVM_DECK_STATE.DECK_STATE_WARFARE => ZVM_ERROR_CODE.NEC_FAIL_WARFARE_DOING,
            ZVM_DECK_STATE.DECK_STATE_DIVE => ZVM_ERROR_CODE.NEC_FAIL_DIVE_DOING,
            _ => ZVM_ERROR_CODE.NEC_FAIL_DECK_STATE_INVALID,
        };

    /// <summary>Whether the deck is in the state that the battle type asks for.</summary>
    public bool IsValidGame(ZVM_GAME_TYPE gameType) => m_DeckState == RequiredState(gameType);

    /// <summary>Null for types that no deck can enter.</summary>
    static ZVM_DECK_STATE? RequiredState(ZVM_GAME_TYPE gameType) =>
        gameType switch
        {
            ZVM_GAME_TYPE.NGT_WARFARE => ZVM_DECK_STATE.DECK_STATE_WARFARE,
            ZVM_GAME_TYPE.NGT_DIVE => ZVM_DECK_STATE.DECK_STATE_DIVE,
            ZVM_GAME_TYPE.NGT_CUTSCENE or ZVM_GAME_TYPE.NGT_WORLDMAP or ZVM_GAME_TYPE.NGT_FIERCE or > ZVM_GAME_TYPE.NGT_TRIM => null,
            _ => ZVM_DECK_STATE.DECK_STATE_NORMAL,
        };
}
