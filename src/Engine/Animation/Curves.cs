namespace Pao.Engine;

/// <summary>Curves that are drawn by hand; for the usual ways to begin and end there is <see cref="Ease"/>.</summary>
public static class Curves
{
    extension(Curve)
    {
        /// <summary>
        /// A smooth curve through points: <c>Curve leap = Curve.Through((0, 0), (0.4f, 1), (1, 0)); float height = leap.Evaluate(0.7f);</c>
        /// </summary>
        public static Curve Through(params ReadOnlySpan<(float At, float Value)> points)
        {
            var curve = new Curve();
            foreach ((float at, float value) in points) curve.Keys.Add(new CurveKey(at, value));
            curve.ComputeTangents(CurveTangent.Smooth);
            return curve;
        }
    }
}
