// The engine runs one world at a time, and physics worlds share working memory.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
