/*
 * Turns a voice's orders into sound, block by block. Follow applies the orders to the clip's
 * playhead and the one-shots, and puts a copy of whatever is cut off into the fading list.
 * FallIntoStep then lets a clip that waits for a leader join it, and Mix adds everything to the
 * bus and empties the fading list. Voice reads the outcome back through Clip, CountOneShots and
 * IsQuiet.
 */
using System.Runtime.InteropServices;

namespace Pao.Engine;

enum OrderKind { Start, Move, Hold, Release, End, OneShot, EndOneShots }

readonly record struct VoiceOrder(OrderKind Kind, Clip? Clip = null, float Volume = 1, int Position = 0, int Delay = 0,
    VoiceChannel? Leader = null);

/// <summary>The mixer's half of a <see cref="Voice"/>. Whatever is cut off fades out over one block, so that it doesn't click.</summary>
sealed class VoiceChannel
{
    readonly List<Playhead> oneShots = [], fading = [];
    VoiceChannel? leader;

    public Playhead Clip;
    public float Volume, Pitch, Pan;
    public bool IsLooping, IgnoresListenerVolume;
    public Bus Bus = null!;

    /// <summary>Kept from the first time that someone asks for it.</summary>
    public SampleHistory? History;

    /// <summary>
    /// Fading sounds count too, so that the voice stays awake until its last block has faded out. A
    /// held clip is still on and keeps it awake as well.
    /// </summary>
    public bool IsQuiet => !Clip.IsOn && oneShots.Count == 0 && fading.Count == 0;

    public void Follow(in VoiceOrder order)
    {
        switch (order.Kind)
        {
            case OrderKind.Start:
                // FadeOut looks at the old clip and the old leader, so it has to run before both
                // are replaced.
                FadeOut(Clip);
                Clip = new(order.Clip!) { Position = order.Position, Delay = order.Delay };
                Clip.FadeIn();
                leader = order.Leader;
                break;
            case OrderKind.Move:
                FadeOut(Clip);
                leader = null;
                Clip.Position = order.Position;
                Clip.FadeIn();
                break;
            case OrderKind.End:
                FadeOut(Clip);
                Clip.IsOn = false;
                break;
            case OrderKind.Hold or OrderKind.Release:
                bool hold = order.Kind == OrderKind.Hold;
                SetHeld(ref Clip, hold);
                // Iterates by reference, since a change to a copy of a playhead would be lost.
                // SetHeld may add to fading but not to oneShots, so the span stays valid.
                foreach (ref var oneShot in CollectionsMarshal.AsSpan(oneShots)) SetHeld(ref oneShot, hold);
                break;
            case OrderKind.OneShot:
                oneShots.Add(new(order.Clip!, order.Volume));
                break;
            case OrderKind.EndOneShots:
                foreach (var oneShot in oneShots) FadeOut(oneShot);
                oneShots.Clear();
                break;
        }
    }

    public void CountOneShots(out int sounding, out int held)
    {
        held = 0;
        foreach (var oneShot in oneShots) if (oneShot.IsHeld) held++;
        sounding = oneShots.Count - held;
    }

    /// <summary>Before anything moves on: a clip that was started in step with another's is silent until it is.</summary>
    public void FallIntoStep()
    {
        if (leader is null || !Clip.Sounds) return;
        // Goes on waiting while the leader waits for a leader of its own, or while Join fails. If
        // the leader's clip is off, the wait ends and this clip starts from where it stands.
        if (leader.Clip.IsOn && (leader.leader is not null || !Clip.Join(leader.Clip))) return;
        leader = null;
        Clip.FadeIn();
    }

    /// <summary>Adds this channel's sound to its bus.</summary>
    public void Mix(Span<float> scratch, float listenerFrom, float listenerTo)
    {
        scratch.Clear();
        // Pan only lowers the far side: 0 gives both sides full volume, 0.5 gives left 0.5 and
        // right 1.
        float left = Volume * Math.Min(1, 1 - Pan), right = Volume * Math.Min(1, 1 + Pan);
        Clip.IsLooping = IsLooping;
        float pitch = Pitch * Bus.Pitch;
        if (Clip.Sounds && leader is null) Clip.Mix(scratch, pitch, left, right);
        foreach (ref var oneShot in CollectionsMarshal.AsSpan(oneShots))
            if (oneShot.Sounds) oneShot.Mix(scratch, pitch, left, right);
        oneShots.RemoveAll(static oneShot => !oneShot.IsOn);
        // Volumes of 0 are the target of the fade, which lasts this one block.
        foreach (ref var playhead in CollectionsMarshal.AsSpan(fading)) playhead.Mix(scratch, pitch, 0, 0);
        fading.Clear();

        History?.Add(scratch);
        if (IgnoresListenerVolume) listenerFrom = listenerTo = 1;
        Bus.Add(scratch, listenerFrom, listenerTo);
    }

    void FadeOut(in Playhead playhead)
    {
        if (playhead is { Sounds: true, Delay: 0 } && leader is null) fading.Add(playhead);
    }

    void SetHeld(ref Playhead playhead, bool held)
    {
        if (!playhead.IsOn || playhead.IsHeld == held) return;
        // The copy is taken before IsHeld is set, so the fading copy isn't held itself.
        if (held) FadeOut(playhead);
        else playhead.FadeIn();
        playhead.IsHeld = held;
    }
}
