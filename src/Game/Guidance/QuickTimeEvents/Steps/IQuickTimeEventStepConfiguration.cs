namespace Skyline.Guidance.QuickTimeEvents.Steps;

/// <summary>The settings of one step of a quick-time event.</summary>
public interface IQuickTimeEventStepConfiguration;
