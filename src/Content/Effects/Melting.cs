using System.Collections;
using System.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Effects;
using Skyline.Utilities.Coroutines;

namespace Skyline.Content.Effects;

/// <summary>Shrinks an effect away at the end of its life, instead of letting it vanish at once.</summary>
internal sealed class Melting : Component
{
    private const float Duration = 0.25f;

    protected override void OnEnabled()
    {
        Object.LocalScale = Vector3.One;
        StartCoroutine(Melt(Object.Require<EffectPoolableElement>().Lifetime));
    }

    private IEnumerator Melt(float lifetime)
    {
        yield return Wait.Seconds(lifetime - Duration);
        yield return CoroutineExtention.StartLerp(Duration, share => Object.LocalScale = new Vector3(1f - share));
    }
}
