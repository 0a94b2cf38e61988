/*
 * Holds the limits of mentoring as static fields that can be changed at run time;
 * ZVMMentoringTemplet reads the settlement minutes from here when it validates a season.
 */
namespace Veltrane.Model;

public static class ZVMMentoringConst
{
    public static int MenteeAddLimitLevel = 1;
    public static int MentorAddLimitLevel = 25;
    public static int MenteeInviteLimitCount = 20;
    public static int MenteeDeletionAfterDays = 3;
    public static int MenteeLimitBelongCount = 30;

    /// <summary>The settlement time between two seasons.</summary>
    public static int MentoringSeasonInitMinutes = 10;

    public static int InvitationExpireDays = 7;
    public static int MentoringAddLimitActiveDays = 3;
}
