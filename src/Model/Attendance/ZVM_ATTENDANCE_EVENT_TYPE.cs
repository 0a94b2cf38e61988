namespace Veltrane.Model;

/// <summary>For whom a calendar is. Only the server enters players into those for returning and new ones.</summary>
public enum ZVM_ATTENDANCE_EVENT_TYPE
{
    NORMAL,
    RETURN,
    NEW,
}
