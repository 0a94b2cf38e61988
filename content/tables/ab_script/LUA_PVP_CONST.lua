PVP_CONST = {
    -- Tickets for battles against absent players come back by themselves. Seconds.
    AsyncTicketChargeInterval = 7200,
    AsyncTicketMaxCount = 10,
    AsyncTicketChargeCount = 1,
}
