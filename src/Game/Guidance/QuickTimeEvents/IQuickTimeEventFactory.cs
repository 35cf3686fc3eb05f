namespace Skyline.Guidance.QuickTimeEvents;

/// <summary>Makes quick-time events.</summary>
public interface IQuickTimeEventFactory
{
    IQuickTimeEvent Create(IQuickTimeEventConfiguration configuration);
}
