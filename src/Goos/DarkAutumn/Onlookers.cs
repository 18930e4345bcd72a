namespace Pao.Goos.DarkAutumn;

static class OnlookersBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>Friends who aren't there until there is something to see.</summary>
        /// <param name="seats">Marks of the plan.</param>
        public GameObject Onlookers(params (string Who, string Seat)[] seats)
        {
            GameObject all = level.Scene.Add("onlookers", level.Things);
            foreach ((string who, string seat) in seats)
            {
                GameObject one = level.Scene.Add(who, all);
                one.Position = new Vector3(level.Plan.Spot(seat), 0);
                level.Look(who, one).LocalScale *= 0.8f;
                one.FindAnywhere(who + "-asleep")!.IsActive = false;
                one.FindAnywhere(who + "-awake")!.IsActive = true;
            }
            all.IsActive = false;
            return all;
        }
    }
}
