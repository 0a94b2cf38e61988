namespace Veltrane.Bench;

/// <summary>
/// Somebody after his first evening. He keeps the ship's skill for what winds up, or for a crowd; saves supply and sends people together;
/// picks the card against whoever stands there; and takes the tired back where their fall would feed the enemy.
/// </summary>
sealed class Thinker(ZVMGame battle, ICards cards, Habits habits = Habits.All)
{
    const float SecondsBetweenLooks = 0.5f;
    const float FullPurse = 9;

    /// <summary>Where company will come, there is enough left to meet it.</summary>
    const float Reserve = 8;

    /// <summary>What the cheapest card costs.</summary>
    const float SmallChange = 2;

    const float Tired = 0.35f;
    const float NearTheShip = 700;
    const int Crowd = 3;

    float untilNextLook;
    bool isSending;

    /// <summary>To be called each frame of the fight.</summary>
    public void Watch(float seconds)
    {
        untilNextLook -= seconds;
        if (untilNextLook > 0)
        {
            return;
        }

        untilNextLook = SecondsBetweenLooks;
        var sight = new BattleSight(battle);
        if (sight.Enemies.Count > 0)
        {
            UseShip(sight);
            TakeBack(sight);
            isSending = !Has(Habits.SavesSupply) || IsTimeToSend(sight);
            if (isSending)
            {
                SendOut(sight);
            }
        }
    }

    bool Has(Habits habit) => (habits & habit) != 0;

    void UseShip(BattleSight sight)
    {
        if (
            sight.Ship is { m_listShipSkillTemplet: [var skill, ..] } ship
            && ship.CanUseShipSkill(skill.m_ShipSkillID) == ZVM_ERROR_CODE.NEC_OK
            && FindAim(sight, skill.m_fRange / 2) is { } aim
        )
        {
            cards.Strike(skill, BattleSight.PlaceOf(aim));
        }
    }

    ZVMUnit? FindAim(BattleSight sight, float reach)
    {
        if (!Has(Habits.HoldsShip))
        {
            return sight.Enemies.MinBy(BattleSight.PlaceOf);
        }

        if (sight.Enemies.Exists(BattleSight.WindsUp))
        {
            return sight.Enemies.Find(BattleSight.IsWindingUp);
        }

        if (
            sight.Boss is null
            && sight.Enemies.Find(static one => BattleSight.RoleOf(one) == ZVM_UNIT_ROLE_TYPE.NURT_SUPPORTER) is { } helper
        )
        {
            return helper;
        }

        var callsCompany = sight.Enemies.Exists(BattleSight.CallsCompany);
        var aim = sight.Enemies.MaxBy(one => CountAround(one) + (one.IsBoss() ? 1 : 0))!;
        // A hull is mended again; who boards is not.
        return CountAround(aim) >= (callsCompany ? Crowd + 1 : Crowd) || (aim.IsBoss() && !callsCompany && BattleSight.Walks(aim))
            ? aim
            : null;

        int CountAround(ZVMUnit one) =>
            sight.Enemies.Count(other => Math.Abs(BattleSight.PlaceOf(other) - BattleSight.PlaceOf(one)) < reach);
    }

    void TakeBack(BattleSight sight)
    {
        if (!Has(Habits.TakesBack) || sight.Boss is not { } boss || !BattleSight.FeedsOnTheFallen(boss))
        {
            return;
        }

        foreach (var tired in sight.Own.Where(static one => one.GetHPRate() < Tired))
        {
            cards.TakeBack(tired.m_UnitDataGame.m_UnitUID);
        }
    }

    bool IsTimeToSend(BattleSight sight)
    {
        var (supply, own, company) = (sight.Supply, sight.Own.Count, sight.Enemies.Count(static one => !one.IsBoss()));
        if (sight.Enemies.Exists(BattleSight.IsStoppedByMany))
        {
            return sight.Enemies.Exists(BattleSight.IsWindingUp) || supply >= FullPurse || own < 3;
        }

        if (sight.Enemies.Exists(BattleSight.WindsUp))
        {
            // Nobody walks into the blow.
            return !sight.Enemies.Exists(BattleSight.IsWindingUp);
        }

        if (own < Math.Max(3, company) && IsShipInDanger(sight))
        {
            return true;
        }

        if (sight.Boss is not { } boss)
        {
            return own < 2 + company * 2 / 3 || supply >= FullPurse;
        }

        if (BattleSight.CallsCompany(boss))
        {
            return supply >= (company > Crowd ? SmallChange : Reserve) || own < 2;
        }

        // Who comes is met at once. Against one who stands where he is all go together.
        return supply >= FullPurse || (BattleSight.Walks(boss) ? own < 3 : isSending && supply >= SmallChange);
    }

    static bool IsShipInDanger(BattleSight sight) =>
        sight.Ship is { } ship && sight.Enemies.Exists(one => BattleSight.PlaceOf(one) < BattleSight.PlaceOf(ship) + NearTheShip);

    void SendOut(BattleSight sight)
    {
        var (choice, payable) = (new CardChoice(sight), sight.Hand.Where(card => sight.PriceOf(card) <= sight.Supply));
        if ((Has(Habits.PicksCards) ? payable.MaxBy(choice.Worth) : payable.FirstOrDefault()) is { } card)
        {
            cards.SendOut(card.m_UnitUID, choice.PlaceFor(card));
        }
    }
}
