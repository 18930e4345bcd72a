namespace Pao.Engine;

/// <summary>One thing of one piece that animations change, and what each layer of the animation wants of it.</summary>
abstract class Slot
{
    /// <summary>The layers that have a hold of it, a bit each.</summary>
    uint holders;

    public bool IsHeld(int layer) => (holders & 1u << layer) != 0;

    /// <summary>A layer begins to change it, or changes its mind: what follows fades in from what there is.</summary>
    public void Take(int layer)
    {
        if (holders == 0) ReadRest();
        if (IsHeld(layer)) FadeFromPresent(layer);
        else FadeFromRest(layer);
        holders |= 1u << layer;
    }

    public void LetGo(int layer) => holders &= ~(1u << layer);

    /// <summary>Adds what a layer wants. Without a track it leaves the piece to the layers below, or as it was.</summary>
    public abstract void Aim(int layer, Track? track, float time, float fade, float weight);

    /// <summary>Carries out what the layers have agreed on since the last time.</summary>
    public abstract void Write();

    /// <summary>Gives the piece back as it was.</summary>
    public void Release()
    {
        if (holders != 0) WriteRest();
        holders = 0;
    }

    protected abstract void ReadRest();

    protected abstract void WriteRest();

    protected abstract void FadeFromPresent(int layer);

    protected abstract void FadeFromRest(int layer);
}

sealed class Slot<T> : Slot
{
    readonly Channel<T> channel;
    readonly Func<T> read;
    readonly Action<T> write;
    readonly bool hasFixedRest;
    readonly T[] from, now;
    readonly bool[] isNew;
    T rest, value;
    bool isAimed;

    public Slot(Channel<T> channel, int layers, Func<T> read, Action<T> write)
    {
        (this.channel, this.read, this.write) = (channel, read, write);
        (from, now, isNew) = (new T[layers], new T[layers], new bool[layers]);
        rest = value = read();
    }

    public Slot(Channel<T> channel, int layers, Func<T> read, Action<T> write, T rest) : this(channel, layers, read, write) =>
        (this.rest, hasFixedRest) = (rest, true);

    public override void Aim(int layer, Track? track, float time, float fade, float weight)
    {
        T wanted = track is null ? isAimed ? value : rest : ((Track<T>)track).At(time);
        // Only at first: where it goes may itself turn, and the way there must not change its mind.
        if (isNew[layer]) (from[layer], isNew[layer]) = (channel.Near(from[layer], wanted), false);
        now[layer] = fade < 1 ? channel.Blend(from[layer], wanted, fade) : wanted;
        value = weight >= 1 ? now[layer] : channel.Blend(isAimed ? value : rest, now[layer], weight);
        isAimed = true;
    }

    public override void Write()
    {
        if (isAimed) write(value);
        isAimed = false;
    }

    protected override void ReadRest()
    {
        if (!hasFixedRest) rest = read();
    }

    protected override void WriteRest() => write(rest);

    protected override void FadeFromPresent(int layer) => (from[layer], isNew[layer]) = (now[layer], true);

    protected override void FadeFromRest(int layer)
    {
        now[layer] = hasFixedRest ? read() : rest;
        FadeFromPresent(layer);
    }
}
