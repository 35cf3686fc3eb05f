using System.Collections.ObjectModel;

namespace Skyline.Guidance.Messages;

/// <summary>All radio messages and mission names.</summary>
public sealed class MessagesDatabase : Collection<MessageData>;
