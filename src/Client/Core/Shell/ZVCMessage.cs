namespace Veltrane.Client;

/// <summary>Messages that arrive a little later, as over a network: battles hosted on this device talk through them.</summary>
public static class ZVCMessage
{
    static readonly LinkedList<ZVCMessageData> m_linklistZVMMessageData = new();

    public static int Waiting => m_linklistZVMMessageData.Count;

    /// <param name="bDirect">At once, past the queue.</param>
    /// <param name="fLatency">Seconds.</param>
    public static void SendMessage(
        ZVC_EVENT_MESSAGE eZVC_EVENT_MESSAGE,
        int msgID2 = 0,
        object? param1 = null,
        object? param2 = null,
        object? param3 = null,
        bool bDirect = false,
        float fLatency = 0
    )
    {
        var message = new ZVCMessageData
        {
            m_ZVC_EVENT_MESSAGE = eZVC_EVENT_MESSAGE,
            m_MsgID2 = msgID2,
            m_Param1 = param1,
            m_Param2 = param2,
            m_Param3 = param3,
            m_fLatency = fLatency,
        };
        if (bDirect)
        {
            Deliver(message);
        }
        else
        {
            m_linklistZVMMessageData.AddLast(message);
        }
    }

    /// <summary>Every frame. What is posted meanwhile without delay is delivered too.</summary>
    public static void Update()
    {
        for (var node = m_linklistZVMMessageData.First; node is not null; )
        {
            var message = node.Value;
            if (message.m_fLatency > 0)
            {
                message.m_fLatency -= Time.Delta;
                node = node.Next;
                continue;
            }

            try
            {
                Deliver(message);
            }
            finally
            {
                // Removed even if the receiver throws; otherwise it would come again in every frame.
                var delivered = node;
                node = node.Next;
                m_linklistZVMMessageData.Remove(delivered);
            }
        }
    }

    static void Deliver(ZVCMessageData message) => ZVCScenManager.GetScenManager()?.MsgProc(message);
}
