/*
 * Gives the shown texts of a leader board as extension methods on its templet: the templet holds
 * only string table keys, and each call looks its key up in ZVCStringTable afresh, so no text is
 * kept here.
 */
namespace Veltrane.Client;

public static class LeaderBoardTexts
{
    public static string GetTabName(this ZVMLeaderBoardTemplet board) => ZVCStringTable.GetString(board.m_BoardTabName);

    public static string GetTitle(this ZVMLeaderBoardTemplet board) => ZVCStringTable.GetString(board.m_BoardTitle);

    public static string GetDesc(this ZVMLeaderBoardTemplet board) => ZVCStringTable.GetString(board.m_BoardDesc);

    public static string GetPopupTitle(this ZVMLeaderBoardTemplet board) => ZVCStringTable.GetString(board.m_BoardPopupTitle);

    public static string GetPopupName(this ZVMLeaderBoardTemplet board) => ZVCStringTable.GetString(board.m_BoardPopupName);

    public static string GetPopupDesc(this ZVMLeaderBoardTemplet board) => ZVCStringTable.GetString(board.m_BoardPopupDesc);
}
