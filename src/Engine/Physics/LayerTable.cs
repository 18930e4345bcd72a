namespace Pao.Engine;

/// <summary>Which of the 32 object layers meet each other. All do at first, and again when the active scene ends.</summary>
public sealed class LayerTable
{
    readonly uint[] masks = new uint[32];

    public LayerTable() => ResetRules();

    internal event Action? Changed;

    /// <summary>The layers that one layer meets, one bit each. Setting it changes theirs too.</summary>
    public uint this[int layer]
    {
        get => masks[layer];
        set
        {
            for (int other = 0; other < 32; other++) Write(layer, other, (value >> other & 1) != 0);
            Changed?.Invoke();
        }
    }

    public bool Meet(int a, int b) => (masks[a] >> b & 1) != 0;

    public void Set(int a, int b, bool meet)
    {
        Write(a, b, meet);
        Changed?.Invoke();
    }

    internal void ResetRules()
    {
        if (!masks.AsSpan().ContainsAnyExcept(uint.MaxValue)) return;
        Array.Fill(masks, uint.MaxValue);
        Changed?.Invoke();
    }

    void Write(int a, int b, bool meet)
    {
        masks[a] = meet ? masks[a] | 1u << b : masks[a] & ~(1u << b);
        masks[b] = meet ? masks[b] | 1u << a : masks[b] & ~(1u << a);
    }
}
