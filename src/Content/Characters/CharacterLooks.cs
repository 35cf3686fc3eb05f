using Skyline.Content.Characters.Velkar;
using Skyline.Engine.Bodies;

namespace Skyline.Content.Characters;

/// <summary>The looks of all characters by name. Each grows when it is first asked for and is shared from then on.</summary>
public sealed class CharacterLooks
{
    private readonly Dictionary<string, Func<BodyPlan>> _plans = new()
    {
        ["Velkar"] = VelkarLook.Plan,
    };

    private readonly Dictionary<string, CharacterLook> _looks = [];

    public IEnumerable<string> Names => _plans.Keys;

    public CharacterLook this[string name]
    {
        get
        {
            if (!_looks.TryGetValue(name, out var look))
            {
                _looks.Add(name, look = Grow(name));
            }

            return look;
        }
    }

    private CharacterLook Grow(string name)
    {
        if (!_plans.TryGetValue(name, out var plan))
        {
            throw new ArgumentException($"There is no character look '{name}'; there are {string.Join(", ", Names)}.");
        }

        var body = BodyGrower.Grow(plan());
        return new CharacterLook(name, body, body.Paint());
    }
}
