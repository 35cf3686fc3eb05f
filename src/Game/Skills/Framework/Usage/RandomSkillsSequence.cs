using Skyline.Utilities.Randomness;

namespace Skyline.Skills.Framework.Usage;

/// <summary>Skills that take turns: shuffled once, then rotated.</summary>
public sealed class RandomSkillsSequence
{
    private ActiveSkillModel[]? _skills;

    public List<ActiveSkillModel> Sequence { get; init; } = [];

    public IReadOnlyList<ActiveSkillModel> Skills => Order;

    private ActiveSkillModel[] Order => _skills ??= Shuffle();

    /// <summary>Puts the last one first.</summary>
    public void MoveForward()
    {
        var last = Order[^1];
        Array.Copy(Order, 0, Order, 1, Order.Length - 1);
        Order[0] = last;
    }

    private ActiveSkillModel[] Shuffle()
    {
        var random = RandomServiceProvider.GetDefault();
        var skills = Sequence.ToArray();
        for (var i = skills.Length - 1; i > 0; i--)
        {
            var other = random.Range(0, i + 1);
            (skills[i], skills[other]) = (skills[other], skills[i]);
        }

        return skills;
    }
}
