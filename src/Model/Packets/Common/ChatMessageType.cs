/*
 * Numbers the kinds of chat message from 0, so reordering them shifts the values.
 */
namespace ClientPacket.Common;

public enum ChatMessageType
{
    Normal,
    System,
    SystemLevelUp,
    SystemJoin,
    SystemExit,
    SystemBan,
    SystemPromotion,
    SystemMasterMigration,
}
