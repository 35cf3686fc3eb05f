using Skyline.Engine.Scenes;

namespace Skyline.Showroom.StreetCorner;

/// <summary>Drives along the avenue and wraps around at its end.</summary>
internal sealed class LoopingCar(float speed, float first, float last) : Component
{
    protected override void OnFrame()
    {
        var place = Object.Position + Object.Forward * (speed * Runtime.Clock.FrameTime);
        if (place.Z > last || place.Z < first)
        {
            place.Z = Object.Forward.Z > 0f ? first : last;
        }

        Object.Position = place;
    }
}
