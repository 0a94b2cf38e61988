namespace Veltrane.LocalServer;

/// <summary>One person's share in a season of mentoring. People are told by their uids, times are in UTC.</summary>
sealed class Mentorship
{
    /// <summary>0 for none.</summary>
    public long Mentor { get; set; }

    /// <summary>All missions of the season are done.</summary>
    public bool IsGraduated { get; set; }

    /// <summary>Mentors who wait for this one's answer, with the time of their invitation.</summary>
    public Dictionary<long, DateTime> InvitedBy { get; set; } = [];

    /// <summary>The players whom this one has invited, with the time.</summary>
    public Dictionary<long, DateTime> Invited { get; set; } = [];

    public Dictionary<long, DateTime> Mentees { get; set; } = [];

    /// <summary>The rewards taken, by the number of mentees that they ask for.</summary>
    public HashSet<int> Claimed { get; set; } = [];

    /// <summary>How often the player has asked for other suggestions, and when last.</summary>
    public int Draws { get; set; }

    public DateTime LastDraw { get; set; }

    /// <summary>An invitation that nobody has answered for a week is forgotten.</summary>
    public void DropOldInvitations()
    {
        var oldest = ServiceTime.UtcNow.AddDays(-ZVMMentoringConst.InvitationExpireDays);
        foreach (var invitations in (ReadOnlySpan<Dictionary<long, DateTime>>)[InvitedBy, Invited])
        {
            foreach (var (uid, _) in invitations.Where(one => one.Value < oldest).ToList())
            {
                invitations.Remove(uid);
            }
        }
    }
}
