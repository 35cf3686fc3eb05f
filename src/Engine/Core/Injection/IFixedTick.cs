namespace Skyline.Engine.Core.Injection;

/// <summary>A service that acts every physics step.</summary>
public interface IFixedTick
{
    void FixedTick();
}
