using System.Collections;
using Skyline.Combat.Damage;
using Skyline.Combat.Handlers;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;
using Skyline.Utilities.Coroutines;

namespace Skyline.Content.Combat;

/// <summary>Briefly tints a unit that is hit, enemies cream and heroes red, so little that face and clothes stay to be seen.</summary>
public sealed class HitFlashHandler(IUnit unit) : LinearDamageHandler(unit)
{
    private const string Flash = "Flash";

    /// <summary>Unslowed time, because the hit stop nearly freezes the game.</summary>
    private const float Duration = 0.1f;

    private static readonly Color EnemyColor = Color.Hex(0xFFF6DC, 0.5f);
    private static readonly Color HeroColor = Color.Hex(0xFF3A2E, 0.45f);

    private readonly CoroutineContainer _fading = new();

    public override string Name => "Hit flash";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (receivedDamage.Effects.ShowFX)
        {
            _fading.Start(Fade(Unit.Team == UnitType.Player ? HeroColor : EnemyColor));
        }
    }

    private IEnumerator Fade(Color color)
    {
        var renderers = Unit.Animator.ActiveRenderers.ToArray();
        try
        {
            for (var passed = 0f; passed < Duration; passed += Runtime.Current.Clock.UnslowedFrameTime)
            {
                foreach (var renderer in renderers)
                {
                    renderer.Values.Set(Flash, color.WithAlpha(color.A * (1f - passed / Duration)));
                }

                yield return null;
            }
        }
        finally
        {
            Array.ForEach(renderers, static renderer => renderer.Values.Remove(Flash));
        }
    }
}

/// <summary>Puts a <see cref="HitFlashHandler"/> into a chain.</summary>
public sealed class HitFlashHandlerBuilder : DamageHandlerBuilder<HitFlashHandler>;
