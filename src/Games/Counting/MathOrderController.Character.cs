namespace Pao.Games.Counting;

public sealed partial class MathOrderController
{
    /// <summary>A guest with what lies on the table for them.</summary>
    public sealed class Math_2_Character
    {
        public const int Most = 5;

        /// <summary>From 1 to <see cref="Most"/>.</summary>
        public int orderAmount;

        public int charNum;

        /// <summary>The first holds one thing to eat, the next two, and so on.</summary>
        public List<GameObject> plateObjectPrefabs = [];

        /// <summary>At most as many as there are templates.</summary>
        public List<MathOrderObject> plates = [];

        public required GameObject completion, orderAmountNumbersParent;
        public required Animator charAnimator;

        internal bool IsWaiting => plates.Exists(p => p.Need<Collider2D>().Enabled);

        /// <summary>Exactly one plate carries what is ordered, and no two the same.</summary>
        public void SpawnPlateObjects()
        {
            List<GameObject> candidates = [.. plateObjectPrefabs];
            orderAmount = Chance.Next(1, Most + 1);
            orderAmountNumbersParent.Children[orderAmount].IsActive = true;
            Log.Info($"ORDER AMOUNT: {orderAmount}");

            MathOrderObject right = Chance.Pick(plates);
            Fill(right, candidates[orderAmount - 1]);
            foreach (MathOrderObject plate in plates)
                if (plate != right)
                    Fill(plate, Chance.Pick(candidates));

            void Fill(MathOrderObject plate, GameObject template)
            {
                candidates.Remove(template);
                template.Copy(plate.Holder).IsActive = true;
                (plate.objectCount, plate.plateNum) = (template.Children.Count, charNum);
            }
        }

        public void DisablePlateColliders()
        {
            foreach (MathOrderObject plate in plates) plate.Need<Collider2D>().Enabled = false;
        }
    }
}
