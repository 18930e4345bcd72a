/*
 * Reads a question such as 7x8=, multiplies its two numbers and types the product's digits from
 * left to right.
 */
namespace Pao.Tests;

static class GrownUp
{
    /// <summary>Types what the question asks for.</summary>
    public static void AnswerRightly(this ParentsGate gate)
    {
        int[] factors = [.. gate.Question.TrimEnd('=').Split('x').Select(int.Parse)];
        foreach (char digit in $"{factors[0] * factors[1]}") gate.Type(digit - '0');
    }
}
