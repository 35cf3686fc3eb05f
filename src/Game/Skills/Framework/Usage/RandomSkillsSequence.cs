using Skyline.Utilities.Collections;
using Skyline.Utilities.Randomness;

namespace Skyline.Skills.Framework.Usage;

/// <summary>Skills that take turns: shuffled once, then rotated.</summary>
public sealed class RandomSkillsSequence
{
    private List<ActiveSkillModel>? _skills;

    public List<ActiveSkillModel> Sequence { get; init; } = [];

    public IReadOnlyList<ActiveSkillModel> Skills => Order;

    private List<ActiveSkillModel> Order => _skills ??= [.. Sequence.Shuffle(RandomServiceProvider.GetDefault())];

    /// <summary>Puts the last one first.</summary>
    public void MoveForward() => ListUtility.MoveForward(Order, steps: 1);
}
