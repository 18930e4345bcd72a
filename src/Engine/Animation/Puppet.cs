namespace Pao.Engine;

/// <summary>An object with the strings by which animations move its pieces.</summary>
sealed class Puppet
{
    readonly record struct Pull(Track Track, Slot Slot);

    readonly GameObject root;
    readonly Dictionary<(GameObject, Channel), Slot> slots = [];
    readonly Dictionary<Animation, Pull[]> bound = [];
    readonly List<Slot> all = [];
    readonly Pull[][] pulls;
    readonly List<Slot>[] leaving;

    public Puppet(GameObject root, int layers)
    {
        this.root = root;
        pulls = new Pull[layers][];
        leaving = new List<Slot>[layers];
        for (int i = 0; i < layers; i++) (pulls[i], leaving[i]) = ([], []);
    }

    /// <summary>Hands a layer over to another animation. What only the older one named fades back to how it was, or stays.</summary>
    public void Begin(int layer, Animation? animation, bool restoreOthers)
    {
        pulls[layer] = animation is null ? [] : Bind(animation);
        leaving[layer].Clear();
        foreach (Slot slot in all)
        {
            if (!slot.IsHeld(layer) || Array.Exists(pulls[layer], pull => pull.Slot == slot)) continue;
            if (restoreOthers)
            {
                slot.Take(layer);
                leaving[layer].Add(slot);
            }
            else slot.LetGo(layer);
        }
        foreach (Pull pull in pulls[layer]) pull.Slot.Take(layer);
    }

    /// <param name="fade">How far the present animation has come in, up to 1.</param>
    public void Aim(int layer, float time, float fade, float weight)
    {
        foreach (Pull pull in pulls[layer]) pull.Slot.Aim(layer, pull.Track, time, fade, weight);
        foreach (Slot slot in leaving[layer])
        {
            slot.Aim(layer, null, time, fade, weight);
            if (fade >= 1) slot.LetGo(layer);
        }
        if (fade >= 1) leaving[layer].Clear();
    }

    public void Write()
    {
        foreach (Slot slot in all) slot.Write();
    }

    /// <summary>Puts all pieces back as they were.</summary>
    public void Release()
    {
        foreach (((GameObject piece, Channel channel), Slot slot) in slots)
            // The object is being switched off right now, perhaps by the animation itself.
            if (!ReferenceEquals(piece, root) || channel != ActiveChannel.Instance)
                slot.Release();
    }

    Pull[] Bind(Animation animation)
    {
        if (bound.TryGetValue(animation, out Pull[]? known)) return known;
        var found = new List<Pull>();
        foreach (Track track in animation.Tracks)
        {
            GameObject? piece = track.Piece == "" ? root : root.FindAnywhere(track.Piece);
            Slot? slot = piece is null ? null : FindSlot(piece, track.Channel);
            if (slot is not null) found.Add(new Pull(track, slot));
            else if (piece is null) Log.Error($"Animation '{animation}' moves '{track.Piece}', which {root} doesn't have.", root);
            else Log.Error($"Animation '{animation}': {piece} has nothing for a {track.Channel}.", root);
        }
        return bound[animation] = [.. found];
    }

    Slot? FindSlot(GameObject piece, Channel channel)
    {
        if (slots.TryGetValue((piece, channel), out Slot? slot)) return slot;
        slot = channel.Bind(piece, pulls.Length);
        if (slot is null) return null;
        slots[(piece, channel)] = slot;
        all.Add(slot);
        return slot;
    }
}
