/*
 * Hands out records from two queues, one for assets and one for objects. A queue found empty is
 * refilled with ReserveSize new records before the take, so Dequeue has something to return.
 */
namespace Veltrane.Client;

/// <remarks>Records are made ahead, so that opening something allocates none. A used record is not used again: its openers may still hold it.</remarks>
public static partial class ZVCAssetResourceManager
{
    const int ReserveSize = 200;

    /// <summary>
    /// Init adds 200 to what is left, so two calls without an open between them make 400, still
    /// within this capacity.
    /// </summary>
    static readonly Queue<ZVCAssetResourceData> m_qResourceDataPool = new(500);
    static readonly Queue<ZVCAssetInstanceData> m_qInstanceDataPool = new(500);

    static void ReserveResourceData(int count)
    {
        for (var i = 0; i < count; i++)
        {
            m_qResourceDataPool.Enqueue(new ZVCAssetResourceData());
        }
    }

    static void ReserveInstanceData(int count)
    {
        for (var i = 0; i < count; i++)
        {
            m_qInstanceDataPool.Enqueue(new ZVCAssetInstanceData());
        }
    }

    static ZVCAssetResourceData GetResourceDataFromPool(string bundleName, string assetName, bool bAsync)
    {
        if (m_qResourceDataPool.Count == 0)
        {
            ReserveResourceData(ReserveSize);
        }

        var data = m_qResourceDataPool.Dequeue();
        // An object's record is handed out blank instead, and OpenInstance fills it in.
        data.Init(bundleName, assetName, bAsync);
        return data;
    }

    static ZVCAssetInstanceData GetInstanceDataFromPool()
    {
        if (m_qInstanceDataPool.Count == 0)
        {
            ReserveInstanceData(ReserveSize);
        }

        return m_qInstanceDataPool.Dequeue();
    }
}
