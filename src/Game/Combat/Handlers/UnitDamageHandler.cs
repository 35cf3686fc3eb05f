using Skyline.Combat.Damage;
using Skyline.Units;

namespace Skyline.Combat.Handlers;

/// <summary>A victim's damage handler chain.</summary>
public sealed class UnitDamageHandler(IDamageHandler? baseHandler) : IDamagable
{
    public IDamageHandler? Chain { get; private set; } = baseHandler;

    public IReadOnlyList<string> HandlersNames
    {
        get
        {
            var names = new List<string>();
            for (var handler = Chain; handler is not null; handler = handler.Next)
            {
                names.Add(handler.Name);
            }

            return names;
        }
    }

    public void AddHandler(IDamageHandler nextHandler)
    {
        if (Chain is null)
        {
            Chain = nextHandler;
        }
        else
        {
            Chain.Last.SetNextHandler(nextHandler);
        }
    }

    public void TakeHit(DamageObject damageObject) => Chain?.HandleDamage(damageObject, new DamageHandlerArguments());
}
