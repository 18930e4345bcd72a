namespace Mox.Kaprio;

/// <summary>The weights for <see cref="Convolution"/>: columns from the left, each from its lowest row.</summary>
public static partial class TextureFilter
{
    public static readonly float[][] EDGEDETECT_KERNEL_1 = [[1, 0, -1], [0, 0, 0], [-1, 0, 1]];
    public static readonly float[][] EDGEDETECT_KERNEL_2 = [[0, 1, 0], [1, -4, 1], [0, 1, 0]];
    public static readonly float[][] EDGEDETECT_KERNEL_3 = [[-1, -1, -1], [-1, 8, -1], [-1, -1, -1]];
    public static readonly float[][] EDGEDETECT_KERNEL_HORIZONTAL = [[-1, 0, 1], [-2, 0, 2], [-1, 0, 1]];
    public static readonly float[][] EDGEDETECT_KERNEL_VERTICAL = [[-1, -2, -1], [0, 0, 0], [1, 2, 1]];
    public static readonly float[][] SHARPEN_KERNEL = [[0, -1, 0], [-1, 5, -1], [0, -1, 0]];
    public static readonly float[][] LINEAR_KERNEL = LinearKernel(3, normalize: true);
    public static readonly float[][] GAUSSIAN_KERNEL_3 = GaussianKernel(3, 0.85f, normalize: true);
    public static readonly float[][] GAUSSIAN_KERNEL_5 = GaussianKernel(5, 1, normalize: true);
    public static readonly float[][] GAUSSIAN_KERNEL_7 = GaussianKernel(7, 1.5f, normalize: true);
    public static readonly float[][] GAUSSIAN_KERNEL_9 = GaussianKernel(9, 2, normalize: true);

    public static readonly float[][] LAPLACIAN_GAUSSIAN_KERNEL =
        [[0, 0, -1, 0, 0], [0, -1, -2, -1, 0], [-1, -2, 16, -2, -1], [0, -1, -2, -1, 0], [0, 0, -1, 0, 0]];

    public static float[][] LinearKernel(int size, bool normalize) => Kernel(size, (_, _) => 1, normalize);

    public static float[][] GaussianKernel(int size, float sigma, bool normalize)
    {
        float spread = 2 * sigma * sigma;
        return Kernel(size, (dx, dy) => MathF.Exp(-(dx * dx + dy * dy) / spread) / MathF.Sqrt(MathF.PI * spread), normalize);
    }

    /// <summary>The sum of all weights. With 1 the picture keeps its brightness.</summary>
    public static float Norme(float[][] kernel) => kernel.Sum(row => row.Sum());

    /// <summary>Brings the sum of the weights to 1, in the kernel itself. One that sums up to 0, as for edges, stays as it is.</summary>
    public static float[][] Normalize(float[][] kernel)
    {
        float sum = Norme(kernel);
        if (Math.Abs(sum - 1) < 1e-6f * Math.Max(1, Math.Abs(sum))) LogUtils.LogWarning("Kernel is already normalized");
        else if (sum != 0)
            foreach (float[] row in kernel)
                for (int i = 0; i < row.Length; i++)
                    row[i] /= sum;
        return kernel;
    }

    public static float[][] Normalized(float[][] kernel) => Normalize(kernel);

    static float[][] Kernel(int size, Func<int, int, float> weight, bool normalize)
    {
        int half = size / 2;
        var offsets = Enumerable.Range(-half, size);
        float[][] kernel = [.. offsets.Select(dx => offsets.Select(dy => weight(dx, dy)).ToArray())];
        return normalize ? Normalize(kernel) : kernel;
    }
}
