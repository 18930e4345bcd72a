namespace Pao.Engine;

/// <summary>What is drawn over what: by layer, then order, then nearness to the camera, then place in the hierarchy.</summary>
public readonly record struct SortKey(int Layer, int Order, float Distance, int Hierarchy) : IComparable<SortKey>
{
    /// <summary>Later ones are in front.</summary>
    public int CompareTo(SortKey other)
    {
        int result = Layer.CompareTo(other.Layer);
        if (result == 0) result = Order.CompareTo(other.Order);
        if (result == 0) result = other.Distance.CompareTo(Distance);
        return result != 0 ? result : Hierarchy.CompareTo(other.Hierarchy);
    }
}
