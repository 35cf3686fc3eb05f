using Skyline.Ai.Tactics.Configs;
using Skyline.Utilities.Randomness;

namespace Skyline.Ai.Tactics;

/// <summary>A weighted random choice of movement tactics; idle if it is given none.</summary>
public sealed class EnemyWalkList : ValuesSplitter<EnemyMovementTactic>
{
    public EnemyWalkList(params (EnemyMovementTactic Tactic, float Weight)[] choices)
    {
        if (choices.Length > 0)
        {
            var total = choices.Sum(static choice => choice.Weight);
            var sum = 0f;
            Values = Array.ConvertAll(choices, static choice => choice.Tactic);
            Points = Array.ConvertAll(choices[..^1], choice => (sum += choice.Weight) / total);
        }
    }
}
