using System.Numerics;

namespace Skyline.Presentation.Webs;

/// <summary>The splash at the end of a strand.</summary>
public interface IWebConeEffect
{
    float Height { get; }

    float AnimationDuration { get; }

    void SetPosition(Vector3 position, Vector3 lookDirection);

    void SpawnAnimation();

    void DespawnAnimation(float duration);

    void SetAlpha(float alpha);
}
