namespace Pao.Tools;

/// <summary>Taps and drags at random, as a child with friends would, and says how to repeat what broke.</summary>
static class Monkey
{
    public static void Play(Player player, int touches, int seed)
    {
        var random = new Random(seed);
        var fingers = new ScriptedFinger[] { new(player.Frame), new(player.Frame, 1) };
        int errors = Log.ErrorCount;
        for (int i = 1; i <= touches; i++)
        {
            // Now and then a picture, since drawing can fail too.
            player.IsDrawing = i % 100 == 0;
            ScriptedFinger finger = fingers[random.Next(10) == 0 ? 1 : 0];
            if (random.Next(4) > 0) finger.Tap(Anywhere());
            else finger.Drag(Anywhere(), Anywhere(), random.NextSingle());
            player.Wait(random.NextSingle() * random.NextSingle());
            if (Log.ErrorCount == errors) continue;
            errors = Log.ErrorCount;
            Console.WriteLine($"Touch {i} led to an error. Again: --scene {player.Scene} --monkey {i} --seed {seed}");
        }
        player.IsDrawing = false;
        Console.WriteLine($"{touches} touches, {Log.ErrorCount} errors");

        Vector2 Anywhere() => new(random.NextSingle() * Screen.Width, random.NextSingle() * Screen.Height);
    }
}
