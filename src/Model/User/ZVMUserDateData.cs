/*
 * Holds the account's times; the newbie period is counted from m_RegisterTime.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUserDateData : ISerializable
{
    public DateTime m_RegisterTime;
    public DateTime m_LastLogInTime;
    public DateTime m_LastLogOutTime;
}
