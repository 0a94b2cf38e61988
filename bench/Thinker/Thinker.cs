namespace Veltrane.Bench;

/// <summary>
/// Somebody after his first evening, who has read what the stage says. He keeps the ship's skill for what winds up, or for a crowd; saves supply
/// and sends people together; picks the card against whoever stands there; and takes the tired back where their fall would feed the enemy. He
/// has two eyes and one hand: what shows is answered about a second later, and one thing at a time.
/// </summary>
/// <param name="slowness">2 for somebody who takes twice as long.</param>
sealed class Thinker(ZVMGame battle, ICards cards, Habits habits = Habits.All, float slowness = 1)
{
    const float SecondsBetweenLooks = 1;

    /// <summary>To take a card, or the ship's skill, and drop it where it belongs.</summary>
    const float SecondsOfMove = 0.7f;

    const float FullPurse = 9;

    /// <summary>Where company will come, there is enough left to meet it.</summary>
    const float Reserve = 8;

    /// <summary>What the cheapest card costs.</summary>
    const float SmallChange = 2;

    const float Tired = 0.35f;
    const float NearTheShip = 700;
    const int Crowd = 3;

    /// <summary>What he makes of looks, until his screen has shown him what was there.</summary>
    readonly Queue<(float Time, Plan Plan)> coming = [];
    Plan plan = new(null, [], IsSending: false);

    /// <summary>Of the last look.</summary>
    BattleSight sight = new(battle);
    bool isSending;

    float time;
    float untilNextLook;

    /// <summary>What the hand is about.</summary>
    Action? move;
    float untilDropped;

    /// <summary>To be called each frame of the fight.</summary>
    public void Watch(float seconds)
    {
        time += seconds;
        untilNextLook -= seconds;
        untilDropped -= seconds;
        if (untilNextLook <= 0)
        {
            untilNextLook = SecondsBetweenLooks * slowness;
            coming.Enqueue((time + cards.SecondsBehind, Look()));
        }

        while (coming.TryPeek(out var next) && next.Time <= time)
        {
            plan = coming.Dequeue().Plan;
        }

        if (untilDropped <= 0)
        {
            move?.Invoke();
            (move, untilDropped) = (NextMove(), SecondsOfMove * slowness);
        }
    }

    bool Has(Habits habit) => (habits & habit) != 0;

    Plan Look()
    {
        sight = new(battle);
        var isAlone = sight.Enemies.Count == 0;
        isSending = !isAlone && (!Has(Habits.SavesSupply) || IsTimeToSend());
        return new(isAlone ? null : FindAim(), isAlone ? [] : FindTired(), isSending);
    }

    /// <summary>The most urgent first.</summary>
    Action? NextMove()
    {
        if (
            plan.Aim is { } target
            && sight.Ship is { m_listShipSkillTemplet: [var skill, ..] } ship
            && ship.CanUseShipSkill(skill.m_ShipSkillID) == ZVM_ERROR_CODE.NEC_OK
        )
        {
            // The middle of those who stand together by the time it is dropped.
            return () => cards.Strike(skill, sight.Around(target, skill.m_fRange / 2).DefaultIfEmpty(target).Average(BattleSight.PlaceOf));
        }

        if (plan.Tired is [var one, ..])
        {
            plan.Tired.RemoveAt(0);
            return () => cards.TakeBack(one.m_UnitDataGame.m_UnitUID);
        }

        var (choice, payable) = (new CardChoice(sight), sight.Hand.Where(card => sight.PriceOf(card) <= sight.Supply));
        if (
            !plan.IsSending
            || sight.Enemies.Count == 0
            || (Has(Habits.PicksCards) ? payable.MaxBy(choice.Worth) : payable.FirstOrDefault()) is not { } card
            || CostsAMedal(card)
        )
        {
            return null;
        }

        return () => cards.SendOut(card.m_UnitUID, Has(Habits.PicksCards) ? choice.PlaceFor(card) : choice.AnyPlace());
    }

    /// <summary>Whoever has read what the medals ask for trusts those who stand there, for as long as they hold.</summary>
    bool CostsAMedal(ZVMUnitData card) =>
        Has(Habits.SavesSupply)
        && sight.MostSupply is { } most
        && sight.SpentSupply <= most
        && sight.SpentSupply + sight.PriceOf(card) > most
        && sight.Own.Count > 0
        && 2 * sight.Own.Count >= sight.Enemies.Count
        && !IsShipInDanger();

    ZVMUnit? FindAim()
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

        var reach = sight.Ship is { m_listShipSkillTemplet: [var skill, ..] } ? skill.m_fRange / 2 : 0;
        var callsCompany = sight.Enemies.Exists(BattleSight.CallsCompany);
        var target = sight.Enemies.MaxBy(one => sight.Around(one, reach).Count() + (one.IsBoss() ? 1 : 0))!;
        // A hull is mended again; who boards is not.
        return
            sight.Around(target, reach).Count() >= (callsCompany ? Crowd + 1 : Crowd)
            || (target.IsBoss() && !callsCompany && !sight.AwaitsCrowd && BattleSight.Walks(target))
            ? target
            : null;
    }

    List<ZVMUnit> FindTired() =>
        Has(Habits.TakesBack) && sight.Boss is { } boss && BattleSight.FeedsOnTheFallen(boss)
            ? sight.Own.FindAll(one => one.GetHPRate() < Tired && sight.Cards.Any(card => card.m_UnitUID == one.m_UnitDataGame.m_UnitUID))
            : [];

    bool IsTimeToSend()
    {
        var (supply, own, company) = (sight.Supply, sight.Own.Count, sight.Enemies.Count(static one => !one.IsBoss()));
        var isPressed = own < Math.Max(3, company) && IsShipInDanger();
        if (sight.Boss is { } shut && BattleSight.OpensAtTimes(shut))
        {
            return isPressed || BattleSight.IsOpen(shut);
        }

        if (sight.Enemies.Exists(BattleSight.WindsUp))
        {
            // Nobody walks into the blow.
            return !sight.Enemies.Exists(BattleSight.IsWindingUp);
        }

        if (isPressed)
        {
            return true;
        }

        if (sight.Boss is not { } boss)
        {
            return own < 2 + company || supply >= FullPurse;
        }

        if (BattleSight.CallsCompany(boss))
        {
            return supply >= (company > Crowd ? SmallChange : Reserve) || own < 2;
        }

        // Who comes is met at once. To one who stays where he is all go together, and others follow for as long as somebody is there.
        return supply >= FullPurse || (BattleSight.Walks(boss) ? own < 3 : isSending && (own > 0 || supply >= SmallChange));
    }

    bool IsShipInDanger() =>
        sight.Ship is { } ship && sight.Enemies.Exists(one => BattleSight.PlaceOf(one) < BattleSight.PlaceOf(ship) + NearTheShip);

    /// <param name="Aim">For the ship's skill.</param>
    /// <param name="Tired">Whom to take back.</param>
    sealed record Plan(ZVMUnit? Aim, List<ZVMUnit> Tired, bool IsSending);
}
