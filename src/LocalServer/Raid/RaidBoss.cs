namespace Veltrane.LocalServer;

/// <summary>A boss near somebody's city, and who has fought it. Each has a file of its own.</summary>
public sealed class RaidBoss
{
    public long Uid { get; set; }

    /// <summary>The person in whose city the boss has turned up.</summary>
    public long Finder { get; set; }

    public int StageId { get; set; }

    public int CityId { get; set; }

    public int SeasonId { get; set; }

    public float Health { get; set; }

    public float FullHealth { get; set; }

    public DateTime End { get; set; }

    /// <summary>Everybody may join.</summary>
    public bool IsCalledOut { get; set; }

    public List<Fighter> Fighters { get; set; } = [];

    internal ZVMRaidTemplet Stage => ZVMRaidTemplet.Find(StageId) ?? throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_RAID_NOT_EXIST);

    internal bool IsSolo => Stage.IsSolo;

    internal bool IsFallen => Health <= 0;

    internal bool IsOver =>
        IsFallen || ServiceTime.UtcNow >= End || (IsSolo && Fighters.Exists(one => one.Uid == Finder && one.Tries >= Stage.RaidTryCount));

    public int TriesOf(long uid) => Fighters.Find(one => one.Uid == uid)?.Tries ?? 0;

    /// <summary>The try counts whatever it has brought; the boss may have fallen meanwhile.</summary>
    public void Hit(long uid, float damage)
    {
        if (Fighters.Find(one => one.Uid == uid) is not { } fighter)
        {
            Fighters.Add(fighter = new() { Uid = uid });
        }

        fighter.Tries++;
        fighter.Damage += damage;
        Health = Math.Max(0, Health - damage);
    }

    public sealed class Fighter
    {
        public long Uid { get; set; }

        public float Damage { get; set; }

        public short Tries { get; set; }
    }
}
