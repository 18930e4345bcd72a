namespace Pao.Goos;

public static class SteamMachineBuilding
{
    static readonly Color mist = new(190, 215, 235);

    extension(LevelBuilder level)
    {
        /// <summary>Bars the way with its steam while nobody switches it on.</summary>
        /// <param name="mark">A line from its spout across the way. The world's look has the parts "calm" and "steaming".</param>
        /// <param name="isCalm">It only steams once it is switched off: use <see cref="Waking"/>.</param>
        /// <param name="barsTheWay">Otherwise it steams where nobody needs to go.</param>
        public GameObject SteamMachine(string mark, bool isCalm = false, bool barsTheWay = true)
        {
            if (barsTheWay) level.Riddle.AddGate(mark);
            float length = level.Plan.Length(mark);
            GameObject machine = level.Thing("teapot", mark);
            (machine.Children[0].LocalAngle, machine.Children[0].LocalScale) = (-machine.LocalAngle, LevelPlan.Scale);
            level.Light(machine, 5);

            BoxCollider2D solid = level.Bar(machine, 0.8f);
            GameObject leak = level.Scene.Add("leak", machine), jet = level.Scene.Add("jet", leak);
            (leak.Layer, leak.LocalPosition) = (GooLayers.Touchable, new Vector3(length / 2, 0, 0));
            leak.Add(new BoxCollider2D { Size = new Vector2(length, 2), IsTrigger = true });
            level.Light(jet, length + 1, mist);
            jet.Layer = GooLayers.Touchable;
            jet.Add(new BoxCollider2D { Size = new Vector2(length, 1), IsTrigger = true });
            // Goos are only puffed back. The shaggy one hates it.
            jet.Add(new StunScript
            {
                stunBouncy = false,
                stunGooey = false,
                stunSticky = false,
                stunSturdy = false,
            });
            ParticleSystem steam = level.Crumbs(machine, "smoke");
            steam.GameObject.LocalPosition = new Vector3(0.6f, 0, 0);
            steam.Rate = 26;
            steam.Direction = (-7, 7);
            steam.Drag = 0;
            steam.Speed = (length, length * 1.4f);
            (steam.Lifetime, steam.Size) = ((0.6f, 0.75f), (1.1f, 1.9f));
            (steam.SizeOverLife, steam.AlphaOverLife) = ([0.4f, 1, 1.2f], [0.9f, 0.8f, 0]);
            var script = leak.Add(new LeakScript
            {
                psys = steam,
                solid = solid,
                jet = jet,
                puff = level.Sound("puff"),
            });
            var answer = machine.Add(new SteamMachineScript
            {
                isCalm = isCalm,
                leakScripts = [script],
                calm = machine.FindAnywhere("calm"),
                steaming = machine.FindAnywhere("steaming"),
                ventOpenSound = level.Sound("steam-on"),
                ventCloseSound = level.Sound("steam-off"),
            });
            machine.Children[0].OnTap(answer, a => a.Tickle());
            return machine;
        }

        /// <summary>What a button switches instead of a machine that it is to wake.</summary>
        public GameObject Waking(GameObject machine)
        {
            GameObject wire = level.Scene.Add(machine.Name + " wire");
            wire.Add(new ConverterScript { target = machine, activationTo = Messages.Deactivate, deactivationTo = Messages.Activate });
            return wire;
        }
    }
}
