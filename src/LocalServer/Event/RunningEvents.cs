namespace Veltrane.LocalServer;

static class RunningEvents
{
    extension(Player player)
    {
        /// <summary>The events of one kind that the player can take part in now.</summary>
        public IEnumerable<ZVMEventTabTemplet> Events(ZVM_EVENT_TYPE type) =>
            ZVMTempletContainer<ZVMEventTabTemplet>.Values.Where(tab => tab.m_EventType == type && tab.IsOpenFor(player.User));

        /// <summary>Refuses the request where the event is over, or of another kind.</summary>
        public ZVMEventTabTemplet RunningEvent(int eventId, ZVM_EVENT_TYPE type) =>
            player.Events(type).FirstOrDefault(tab => tab.m_EventID == eventId)
            ?? throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_EVENT_END);
    }
}
